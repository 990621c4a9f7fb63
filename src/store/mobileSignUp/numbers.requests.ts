import { type Failure, isNotRefused, isProfileUnverified } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { PortInStatus, ReservationRequest } from '@/services/types/mobileLines';
import type { NumberCheckRequest, NumberSearch } from '@/services/types/mobileSignUp';
import { logEvent } from '@/store/analytics/firebase.requests';
import { single } from '@/store/guards';
import { orderBriefsCheck, showNotAvailable } from '@/store/mobileLines/cart/orderBriefs.requests';
import {
  getAvailableNumberFailed,
  getAvailableNumberStarted,
  getAvailableNumberSuccess,
  getOrderBriefsFailed,
  getOrderBriefsStarted,
  getOrderBriefsSuccess,
  numberLost,
  reserveNewNumberFailed,
  reserveNewNumberStarted,
  reserveNewNumberSuccess,
  signUpLines,
  updateCartItemFailed,
  updateCartItemStarted,
  updateCartItemSuccess,
} from '@/store/mobileSignUp/managePlan';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { formerBrands, hasMixedOperators, searchNumbers, withLineChanged } from '@/utils/products/mobileCart';
import { asText } from '@/utils/text';

// How a line of the sign-up's cart gets its number.

/** The number that a line is to have. */
interface LineNumber extends NumberCheckRequest {
  ItemCartId?: number;
  /** Of a new number. */
  SkuCode?: string | null;
  /** The order for which it is held. */
  RefNo?: string;
}

const search = request({
  start: getAvailableNumberStarted,
  send: (query: NumberSearch) =>
    searchNumbers(query.startNum, {
      ask: (startNum) => ostraApi.requestQuasorAvailableNumberV3({ ...query, startNum }),
      read: (page) => ({ total: page?.response?.pageInfo?.totalNum, numbers: page?.response?.number }),
      withBlank: (page) =>
        page && { ...page, response: { ...page.response, number: [{ number: null, skuCode: null }] } },
    }),
  test: ({ response }) => Boolean(response?.pageInfo),
  done: ({ response }) => getAvailableNumberSuccess(response),
  failed: getAvailableNumberFailed,
  isLatestOnly: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Loads a page of free numbers. */
export const retrieveAvailableNumber =
  (query: NumberSearch): ReturnType<typeof search> =>
  (dispatch) => {
    // The event names a number, which a search does not have.
    logEvent('QO18', { ...query, number: undefined });
    return dispatch(search(query));
  };

const changeLock = request({
  send: (change: ReservationRequest) => ostraApi.reserveQuasorOstraNumber(change),
  test: (answer) => answer.status !== 'Failed' && isNotRefused(answer),
});

const checkNumber = request({
  send: ({ IdValue, IdType, MSISDN, MNPProviderFlag }: LineNumber) =>
    ostraApi.validateQuasorOstraNumber({ IdValue, IdType, MSISDN, MNPProviderFlag }),
  test: ({ Response }) => Boolean(Response),
});

/** The operator that the number comes from, or what went wrong when the customer has not been told yet. */
type Verdict = { ok: true; telcoName: string } | { ok: false; failure?: Failure };

/** Holds a new number in place of the one that the line has. */
const lockNumber =
  ({ ItemCartId, MSISDN, RefNo: SessionID, SkuCode }: LineNumber, isAtCheckout: boolean): AppThunk<Promise<Verdict>> =>
  async (dispatch, getState) => {
    const line = isAtCheckout ? undefined : signUpLines(getState()).find(({ id }) => id === ItemCartId);
    if (line?.number) {
      const released = await dispatch(
        changeLock({ MSISDN: line.number, OperationType: 'UNRESERVE', SessionID, SkuCode }),
      );
      if (!released.ok) return released;
    }
    const outcome = await dispatch(changeLock({ MSISDN, OperationType: 'RESERVE', SessionID, SkuCode }));
    if (outcome.ok && (isAtCheckout || asText(outcome.answer.response?.Status).includes('Item is Locked'))) {
      return { ok: true, telcoName: '' };
    }
    if (line?.number) dispatch(numberLost(line.id));
    if (!outcome.ok) return outcome;
    dialogBoxList('OSTRA_NUMBER_NOT_AVAILABLE');
    return { ok: false };
  };

const freeStatuses = ['TERMINATED OR NOT PRESENT', 'SUCCESS', 'AVAILABLE'];

const isOwnNumber = ({ Status, TelcoName }: PortInStatus) =>
  asText(Status).toUpperCase() === 'SUCCESS' &&
  formerBrands.some((brand) => brand.toUpperCase() === asText(TelcoName).toUpperCase());

/** Asks whether a number can be switched in, or still be had. */
const validateNumber =
  (number: LineNumber): AppThunk<Promise<Verdict>> =>
  async (dispatch) => {
    const outcome = await dispatch(checkNumber(number));
    if (!outcome.ok) return outcome;
    const found = outcome.answer.Response ?? {};
    if (isOwnNumber(found)) dialogBoxList('OSTRA_NUMBER_IS_ORBEL');
    else if (freeStatuses.includes(asText(found.Status))) return { ok: true, telcoName: asText(found.TelcoName) };
    else if (!number.MNPProviderFlag) dialogBoxList('OSTRA_NUMBER_NOT_AVAILABLE');
    else showNotAvailable(number.MSISDN);
    return { ok: false };
  };

/** Reserves a new number, or has another checked. Resolves to whether the line can have it. */
export const reserveNewNumber =
  (number: LineNumber, isAtCheckout = false): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch(reserveNewNumberStarted());
    const verdict = await withBusy(() =>
      dispatch(number.MNPProviderFlag === 'N' ? lockNumber(number, isAtCheckout) : validateNumber(number)),
    );
    if (verdict.ok) {
      dispatch(reserveNewNumberSuccess(verdict.telcoName));
      return true;
    }
    const isExplained = !verdict.failure || isProfileUnverified(verdict.failure);
    if (!isExplained && !isAtCheckout) dialogBoxList('GENERIC_ERROR_DIALOG');
    dispatch(reserveNewNumberFailed());
    return false;
  };

const getOrderBriefs = orderBriefsCheck({
  ask: ostraApi.requestOrderBriefs,
  start: getOrderBriefsStarted,
  success: getOrderBriefsSuccess,
  failed: getOrderBriefsFailed,
});

type CartNumber = LineNumber & { ItemCartId: number };

function withVerified({ ostra }: RootState, { ItemCartId, MSISDN }: CartNumber) {
  const { cart, portInNumberTelco: telcoName } = ostra.managePlan;
  return withLineChanged(cart, ItemCartId, {
    status: 'Verified',
    number: MSISDN,
    ...(telcoName !== null && { telcoName }),
  });
}

/** "VERIFY" of a new or a switched-in number. Resolves to whether the line has it now. */
export const updateMobileNumber = single(
  (number: CartNumber): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      dispatch(updateCartItemStarted());
      const isFree = await withBusy(async () => {
        if (number.MNPProviderFlag === 'Y' && !(await dispatch(getOrderBriefs(number.MSISDN)))) return false;
        return dispatch(reserveNewNumber(number));
      });
      const cart = withVerified(getState(), number);
      if (isFree && !hasMixedOperators(cart)) {
        dispatch(updateCartItemSuccess(cart));
        return true;
      }
      if (isFree) dialogBoxList('OSTRA_SWITCH_NUMBER_INVALID');
      dispatch(updateCartItemFailed());
      return false;
    },
);

/** "VERIFY" of a change of plan, once the screen has found the customer's line eligible. */
export const verifyPlanChange =
  (number: CartNumber): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateCartItemStarted());
    dispatch(updateCartItemSuccess(withVerified(getState(), number)));
  };
