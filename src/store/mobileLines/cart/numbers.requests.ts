import { type CapitalAnswer, type Failure, isOk, isProfileUnverified, refusalOf } from '@/services/answers';
import { addSupplementaryApi } from '@/services/api/addSupplementaryApi';
import { verdoApi } from '@/services/api/verdoApi';
import type { PortInRequest, PortInStatus, ReservationRequest } from '@/services/types/mobileLines';
import {
  addedLines,
  getOrderBriefsFailed,
  getOrderBriefsStarted,
  getOrderBriefsSuccess,
  numberEdited,
  reserveFailed,
  reserveStarted,
  reserveSuccess,
  unreserveFailed,
  unreserveStarted,
  unreserveSuccess,
  updateCartItemFailed,
  updateCartItemStarted,
  updateCartItemSuccess,
  validatePortInFailed,
  validatePortInStarted,
  validatePortInSuccess,
} from '@/store/mobileLines/cart/managePlan';
import { orderBriefsCheck, showNotAvailable } from '@/store/mobileLines/cart/orderBriefs.requests';
import { calculateTotalUpfrontPayment } from '@/store/mobileLines/supplementary/runningTotal';
import { type Outcome, request, wasRejected } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import {
  type CartLine,
  formerBrands,
  hasMixedOperators,
  isVerified,
  withLineChanged,
} from '@/utils/products/mobileCart';

/** A new number, and the line of the cart that it is for. */
interface NumberRequest {
  ItemCartId: number;
  MSISDN: string;
  SkuCode?: string | null;
  /** The transaction of the check for supplementary lines. */
  RefNo?: string;
  MNPProviderFlag?: 'N' | 'Y';
}

const cartWith = (state: RootState, id: number, changes: Partial<CartLine>) =>
  withLineChanged(state.verdo.managePlan.cart, id, changes);

const send =
  (OperationType: ReservationRequest['OperationType']) =>
  ({ MSISDN, RefNo, SkuCode }: NumberRequest) =>
    addSupplementaryApi.reserve5gSuppLinesAvailableNumber({ MSISDN, OperationType, SessionID: RefNo, SkuCode });

function reportRejection(outcome: Outcome<unknown>): void {
  const isUnverified = !outcome.ok && isProfileUnverified(outcome.failure);
  if (wasRejected(outcome) && !isUnverified) dialogBoxList('GENERIC_ERROR_DIALOG');
}

const releaseFormer = request({ send: send('UNRESERVE'), test: () => true, failed: reserveFailed });

const reserve = request({
  send: send('RESERVE'),
  test: ({ response }) => response?.Status === 'Item is Locked',
  done: ({ Response }) => reserveSuccess(Response?.TelcoName ?? ''),
  failed: reserveFailed,
});

/** Reserves a number for a line. The number that the line had is given up first, whatever becomes of the new one. */
const reserveNewNumber =
  (wanted: NumberRequest): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(reserveStarted());
    const line = addedLines(getState()).find(({ id }) => id === wanted.ItemCartId);
    const outcome = await withBusy(async () => {
      if (line?.number) {
        const released = await dispatch(releaseFormer({ ...wanted, MSISDN: line.number }));
        if (!released.ok) return released;
        dispatch(numberEdited(cartWith(getState(), line.id, { status: 'In-Progress', number: null, skuCode: null })));
        dispatch(calculateTotalUpfrontPayment('REMOVE'));
      }
      return dispatch(reserve(wanted));
    });
    reportRejection(outcome);
    if (!outcome.ok && outcome.failure && !wasRejected(outcome)) dialogBoxList('OSTRA_NUMBER_NOT_AVAILABLE');
    return outcome.ok;
  };

const release = request({
  start: unreserveStarted,
  send: send('UNRESERVE'),
  test: ({ code, response }) => code === 200 && response?.Status === 'Item is Unlocked',
  done: ({ response }) => unreserveSuccess(response?.TelcoName ?? ''),
  failed: unreserveFailed,
});

/** Gives a reserved number back. The cart stays as it is. */
const unreserveNewNumber =
  (held: NumberRequest): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const outcome = await dispatch(release(held));
    reportRejection(outcome);
    return outcome.ok;
  };

/** Gives back the reserved numbers of these lines, or of the whole cart. Nobody waits for the answers. */
export const releaseNumbers =
  (lines?: CartLine[]): AppThunk =>
  (dispatch, getState) => {
    const RefNo = getState().accounts.postpaidCOP.verdoCustInfoSupp?.TransactionID;
    for (const { id, type, number, skuCode } of (lines ?? addedLines(getState())).filter(isVerified)) {
      if (type !== 'New Number' || !number) continue;
      void dispatch(unreserveNewNumber({ ItemCartId: id, MSISDN: number, SkuCode: skuCode, RefNo }));
    }
  };

/** Reserves a number and puts it on its line. When it resolves to false, the customer knows why. */
export const updateMobileNumber =
  (wanted: NumberRequest): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(updateCartItemStarted());
    const isReserved = await dispatch(reserveNewNumber(wanted));
    const reserved = { status: 'Verified', number: wanted.MSISDN, skuCode: wanted.SkuCode } as const;
    dispatch(
      isReserved ? updateCartItemSuccess(cartWith(getState(), wanted.ItemCartId, reserved)) : updateCartItemFailed(),
    );
    return isReserved;
  };

const getOrderBriefs = orderBriefsCheck({
  ask: verdoApi.get5gOrderBriefs,
  start: getOrderBriefsStarted,
  success: getOrderBriefsSuccess,
  failed: getOrderBriefsFailed,
});

const isOwnNumber = ({ Status, TelcoName = '' }: PortInStatus) =>
  Status === 'PREREGISTERED' || formerBrands.includes(TelcoName);

const checkNumber = request({
  start: validatePortInStarted,
  send: (number: PortInRequest) => verdoApi.validatePortInNumber(number),
  test: (answer) => isOk(answer) && answer.Response?.Status === 'AVAILABLE' && !isOwnNumber(answer.Response),
  done: ({ Response }) => reserveSuccess(Response.TelcoName ?? ''),
  failed: validatePortInFailed,
});

function showWhyNot(failure: Failure, number: string): void {
  const answer = refusalOf<CapitalAnswer<PortInStatus>>(failure);
  const verdict = isOk(answer) ? answer?.Response : undefined;
  const isUnexplained = verdict?.Status === 'SUCCESS' || verdict?.Status === 'TERMINATED OR NOT PRESENT';
  if (verdict && isOwnNumber(verdict)) dialogBoxList('OSTRA_NUMBER_IS_ORBEL');
  else if (verdict && !isUnexplained) showNotAvailable(number);
  else dialogBoxList('GENERIC_ERROR_DIALOG');
}

/** Whether a number can be brought over. Its operator is stored. */
const validatePortInNumber =
  (number: PortInRequest): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    withBusy(async () => {
      const outcome = await dispatch(checkNumber(number));
      if (!outcome.ok) {
        if (outcome.failure) showWhyNot(outcome.failure, number.MSISDN);
        return false;
      }
      const isFree = await dispatch(getOrderBriefs(number.MSISDN));
      dispatch(isFree ? validatePortInSuccess() : validatePortInFailed());
      return isFree;
    });

/** Verifies the number that was typed for a line. When it resolves to false, the customer knows why. */
export const verifyMNPNumber =
  (number: PortInRequest, line: CartLine): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(updateCartItemStarted());
    if (await dispatch(validatePortInNumber(number))) {
      const telcoName = getState().verdo.managePlan.portInNumberTelco ?? undefined;
      dispatch(numberEdited(cartWith(getState(), line.id, { number: line.number, telcoName })));
      if (!hasMixedOperators(addedLines(getState()))) {
        dispatch(updateCartItemSuccess(cartWith(getState(), line.id, { status: 'Verified' })));
        return true;
      }
      dialogBoxList('VERDO_SWITCH_NUMBER_INVALID');
    }
    dispatch(updateCartItemFailed());
    return false;
  };
