import { GAPAYMENTLOGS, type PaymentFeedback } from '@/config/analytics/galogs';
import { type ResultName, ROAMING_DEPOSIT } from '@/config/payments/payments';
import { listOf } from '@/services/answers';
import type { PaymentStatus } from '@/services/types/payments';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { requestUpdateQuasorAddOn, tellSwitched } from '@/store/accounts/addOnSwitch.requests';
import { updateAddOnSuccess } from '@/store/accounts/details';
import { moeLogEvents } from '@/store/analytics/engagement';
import { analyticsLogPaymentEvent } from '@/store/analytics/firebase.requests';
import type { Payment } from '@/store/payments/global';
import { getStatusOf } from '@/store/payments/global.requests';
import type { AppThunk, RootState } from '@/store/store';
import { showRinggit } from '@/utils/price';

// What the receipt of a bill or a deposit does besides showing the result.

/** Tells analytics and the engagement service alike. The latter takes lists only as texts. */
export const logReceiptEvent =
  (id: 'PN36' | 'PN37' | 'PN38', feedbackInfo?: PaymentFeedback, result?: ResultName): AppThunk =>
  (dispatch, getState) => {
    const { products, subscribedAddOns } = feedbackInfo ?? {};
    const asTexts = { products: JSON.stringify(products), subscribedAddOns: JSON.stringify(subscribedAddOns) };
    const screenName = getState().nav.activeScreen;
    dispatch(moeLogEvents({ id, screenName, transactionId: result, feedbackInfo: { ...feedbackInfo, ...asTexts } }));
    dispatch(analyticsLogPaymentEvent(GAPAYMENTLOGS({ id, feedbackInfo })));
  };

/** What the paid account has. Services are known of the open account only. */
function paidService(state: RootState, { accountNumbers: [accountNumber] }: Payment): Partial<PaymentFeedback> {
  const [service] = state.accounts.accountDetails.list_of_services;
  if (!service || accountNumber !== openAccountNumber(state)) return {};
  const [products, subscribedAddOns] = [listOf(service.Products), listOf(service.SubscribedAddOns)];
  return {
    planName: service.ProductName || service.ProdPromName || null,
    ...(products.length > 0 && { products }),
    ...(subscribedAddOns.length > 0 && { subscribedAddOns }),
  };
}

const unpaidTriggers: Partial<Record<ResultName, string>> = {
  UNSUCCESSFUL: 'Yikes,seems like something went wrong',
  PENDING: 'Hold on! We are validating your payment',
  ERROR: 'Yikes,seems like something went wrong!',
};

/** Logs what the payer was told. Of an unknown result there is nothing to log. */
export const logResult =
  (payment: Payment, result: ResultName, { paid_amount }: PaymentStatus): AppThunk =>
  (dispatch, getState) => {
    const unpaid = unpaidTriggers[result];
    if (unpaid) dispatch(logReceiptEvent('PN37', { Trigger: unpaid }, result));
    if (result !== 'SUCCESSFUL') return;
    const Trigger = `We have received your ${showRinggit(paid_amount)}.`;
    const paid = { Trigger, paid_amount: paid_amount?.toString(), ...paidService(getState(), payment) };
    dispatch(logReceiptEvent('PN36', paid));
  };

/**
 * Switches on the roaming whose deposit has been paid, and resolves to whether it is on. The older mobile system has done
 * so by itself.
 */
export const activateRoaming =
  ({ iRParams, systemName }: Payment): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (!iRParams) return true;
    const { params, vas } = iRParams;
    const change = { offering: { ...params, OfferingPrice: ROAMING_DEPOSIT }, line: vas.MSISDN, isOn: true };
    if (systemName === 'QUASOR') return dispatch(requestUpdateQuasorAddOn(change));
    dispatch(updateAddOnSuccess({ code: params.OfferingId, line: vas.MSISDN, isOn: true }));
    dispatch(tellSwitched(change));
    return true;
  };

/** Follows a deposit whose gateway was left: what had been paid there still switches roaming on. */
export const settleDeposit =
  (payment?: Payment): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (payment?.kind !== 'deposit') return;
    const answer = await dispatch(getStatusOf(payment));
    if (answer?.status === 'SUCCESSFUL') await dispatch(activateRoaming(payment));
  };
