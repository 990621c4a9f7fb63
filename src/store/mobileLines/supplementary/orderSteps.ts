import { navigate } from '@/routes/navigate';
import { single } from '@/store/guards';
import {
  addNewLine,
  filterVerifiedCart,
  removeSelectedCartItemV1D1,
  unfilterVerifiedCart,
} from '@/store/mobileLines/cart/addedLines';
import { addedLines } from '@/store/mobileLines/cart/managePlan';
import { releaseNumbers, updateMobileNumber, verifyMNPNumber } from '@/store/mobileLines/cart/numbers.requests';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { setTotalUpfrontPayment, updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { resetRegisterData } from '@/store/mobileLines/checkout/registerProfile';
import { setInitialUserAgreement } from '@/store/mobileLines/plan/postpaidCOP';
import { checkSuppValidity } from '@/store/mobileLines/plan/postpaidCOP.requests';
import { resetEverythingAddSupp } from '@/store/mobileLines/supplementary/addSupplementaryLines';
import { calculateTotalUpfrontPayment } from '@/store/mobileLines/supplementary/runningTotal';
import { type SuppType, setFlowType, setSuppType } from '@/store/mobileLines/verdo';
import { get5gProductList, isFreeForOrder } from '@/store/mobileLines/verdo.requests';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { type CartLine, isVerified } from '@/utils/products/mobileCart';

// An order of supplementary lines, from the card of their group to its review.

const MAX_MEMBERS = 5;

/** How many more lines the group of the current service has room for. */
export const roomInGroup = ({ accounts }: RootState) =>
  MAX_MEMBERS - (accounts.accountDetails.currentService.serviceObj?.GroupMembers?.length ?? 0);

export const isAddingLines = ({ verdo }: RootState) => verdo.verdo.flowType === 'ADD_SUPP_LINE';

export const startAddingLines = single(
  (): AppThunk<Promise<void>> => async (dispatch) => {
    if (!dispatch(isFreeForOrder())) return;
    // What went wrong with an earlier order would be read as the outcome of this one.
    dispatch(resetRegisterData());
    dispatch(resetEverythingAddSupp());
    // Nor does the consent to an order that was left behind count for it.
    dispatch(setInitialUserAgreement());
    dispatch(setFlowType('ADD_SUPP_LINE'));
    if (await dispatch(checkSuppValidity())) navigate('OptionSupplementaryNumber');
  },
);

/** Saves who orders, and opens the list with its first line. */
export const openLineList = single(
  (type: SuppType): AppThunk<Promise<void>> =>
    (dispatch, getState) =>
      withBusy(async () => {
        if (!(await dispatch(initRegisterData()))) {
          // In place of the load's own dialog, whose button would load the details again and go nowhere with them.
          if (getState().accounts.registerProfile.hasError) dialogBoxList('GENERIC_ERROR_DIALOG');
          return;
        }
        if (!(await dispatch(updateTransactionRecord(1, 'RP')))) return;
        // When the catalogue does not load, the one that is held will do.
        const catalogue = await dispatch(get5gProductList());
        if (!catalogue.ok && !catalogue.failure) return;
        dispatch(setSuppType(type));
        if (dispatch(addNewLine(type, true))) navigate('ListSupplementaryNumber');
        else dialogBoxList('GENERIC_ERROR_DIALOG');
      }),
);

/** Reserves the number that was picked for a line. Resolves to whether the line has it now. */
export const confirmNumber = single(
  ({ id, type }: CartLine): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      const { addSupplementaryLines, postpaidCOP } = getState().accounts;
      const isReserved = await dispatch(
        updateMobileNumber({
          ItemCartId: id,
          MSISDN: addSupplementaryLines.userSelectedNumber,
          SkuCode: addSupplementaryLines.userSelectedSKUCode,
          RefNo: postpaidCOP.verdoCustInfoSupp?.TransactionID,
          MNPProviderFlag: type === 'New Number' ? 'N' : 'Y',
        }),
      );
      if (isReserved) dispatch(calculateTotalUpfrontPayment('ADD'));
      return isReserved;
    },
);

export const verifyPortIn = single(
  (line: CartLine): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { idValue: IdValue = null, idType: IdType = null } = getState().persist.profile;
      const number = { IdValue, IdType, MSISDN: `0${line.number}`, MNPProviderFlag: 'Y' } as const;
      if (await dispatch(verifyMNPNumber(number, line))) dispatch(calculateTotalUpfrontPayment('ADD'));
    },
);

/** Takes a verified line out of the order. */
export const cancelLine =
  (line: CartLine): AppThunk =>
  (dispatch) => {
    dispatch(releaseNumbers([line]));
    dispatch(removeSelectedCartItemV1D1(line.id));
    dispatch(calculateTotalUpfrontPayment('REMOVE'));
  };

/** Takes back what a submission did to the numbers. It leaves verified lines only: any other cart is as it was typed. */
export const restoreTypedNumbers = (): AppThunk => (dispatch, getState) => {
  const lines = addedLines(getState());
  if (lines.length > 0 && lines.every(isVerified)) dispatch(unfilterVerifiedCart(lines));
};

/** Saves and prices the verified lines, and opens their review. The others leave the cart. */
export const submitLines = single(
  (): AppThunk<Promise<void>> => (dispatch, getState) =>
    withBusy(async () => {
      dispatch(filterVerifiedCart(addedLines(getState())));
      const isSaved = await dispatch(updateTransactionRecord(1, 'CS'));
      const price = isSaved ? await dispatch(setTotalUpfrontPayment()) : undefined;
      if (price?.ok) return navigate('ReviewChangePlan');
      dispatch(restoreTypedNumbers());
      // A save that failed has said so itself.
      if (price?.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    }),
);

/** Gives up the order and its reserved numbers. */
export const abandonLines =
  (exit: 'lineListHome' | 'reservePageHome'): AppThunk =>
  (dispatch) => {
    dispatch(releaseNumbers());
    dispatch(leaveOrder(exit));
  };
