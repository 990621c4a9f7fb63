import { PAYMENT_SOURCE, revenueCodes } from '@/config/payments/payments';
import { navigate } from '@/routes/navigate';
import { isOk } from '@/services/answers';
import type { TransactionRecord } from '@/services/types/mobileCheckout';
import { single } from '@/store/guards';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { releaseNumbers } from '@/store/mobileLines/cart/numbers.requests';
import { checkoutSteps, paymentPositions } from '@/store/mobileLines/checkout/checkoutState';
import { unlockDevice } from '@/store/mobileLines/checkout/deviceLock.requests';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import { needed } from '@/store/mobileLines/checkout/needed';
import { requestAddDeviceSoftBundle, requestChangeOfPlan } from '@/store/mobileLines/checkout/order.requests';
import { flowOf, orderNumberOf, recordQueryOf } from '@/store/mobileLines/checkout/orderFlows';
import { makeOrderFinal } from '@/store/mobileLines/checkout/record.requests';
import {
  handlePaymentStarted,
  handlePaymentSuccess,
  retrieveRecordFailed,
  retrieveRecordStarted,
  retrieveRecordSuccess,
  setCurrentPosition,
  setLastStepFO,
  setPaymentPositionVerdo,
} from '@/store/mobileLines/checkout/registerProfile';
import {
  addMembers,
  handleAddSupplementaryNumber,
} from '@/store/mobileLines/supplementary/addSupplementaryLines.requests';
import { submitPaidOrder } from '@/store/payments/finishPayment';
import type { Submission } from '@/store/payments/global';
import { get5gPaymentStatus } from '@/store/payments/global.requests';
import { handInOrders, submissionOf } from '@/store/payments/orders';
import { isLockExpired } from '@/store/payments/paymentOwner.requests';
import { type Outcome, request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { showRetry } from '@/store/ui/showRetry';
import { withBusy } from '@/store/ui/withBusy';
import { amountOf } from '@/utils/price';

const grandTotalOf = ({ accounts }: RootState) => accounts.registerProfile.paymentDetails.grandTotal;

const payOrder =
  (isDeposit: boolean): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { flowType, transactionId } = state.verdo.verdo;
    if (!flowType || !transactionId) return { ok: false };
    const { billingAccountNumber, SystemName } = state.accounts.details.current_account;
    const { email, contactNo } = state.accounts.registerProfile.registerProfile;
    const isForeigner = isDeposit && state.persist.profile.idType === 'Passport';
    return dispatch(
      flowOf(state).startPayment({
        billingAccountNo: billingAccountNumber,
        amount: grandTotalOf(state),
        payerEmail: email,
        systemName: SystemName,
        source: PAYMENT_SOURCE,
        mobileNo: contactNo,
        orderTrxRefId: transactionId,
        revenueCode: String(isForeigner ? revenueCodes.foreignerOrder : revenueCodes.order),
      }),
    );
  };

/** Creates the payment of the order's grand total, and goes on to the gateway's page. */
export const requestProceedToPayment = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(payOrder(getState().verdo.verdo.flowType === 'ADD_SUPP_LINE'));

/**
 * The same after a payment that failed, whose status stands until the next one is created. A foreigner's second try is
 * booked as a deposit, whatever they order.
 */
export const requestTryAgainCreatedetailsVerdo = (): AppThunk<Promise<void>> => async (dispatch) => {
  const outcome = await dispatch(payOrder(true));
  // No further try brings an expired lock back: its own dialog leads out of the order.
  if (outcome.ok || !outcome.failure || isLockExpired(outcome.failure)) return;
  showRetry(() => void dispatch(requestTryAgainCreatedetailsVerdo()));
};

/** Added lines cost what was calculated for them, whatever their record says. */
const totalOf = (record: TransactionRecord, { verdo, accounts }: RootState) =>
  amountOf(
    verdo.verdo.flowType === 'ADD_SUPP_LINE'
      ? accounts.registerProfile.totalUpfrontPayment5GVerdo
      : record.CartDetails?.[0]?.Payment?.[0]?.TotalAmount,
  );

const readRecord = request({
  start: retrieveRecordStarted,
  send: (state: RootState) => flowOf(state).read(recordQueryOf(state)),
  test: isOk,
  done({ Response }, state) {
    const record = needed(Response, 'record');
    // An order whose price is not known must not pass for a free one.
    return retrieveRecordSuccess({ record, totalamount: needed(totalOf(record, state), 'total') });
  },
  failed: retrieveRecordFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
  about: orderNumberOf,
});

const changePlanForFree = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const outcome = await dispatch(requestChangeOfPlan(getState()));
  if (!outcome.ok && outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
  return outcome.ok;
};

/** Reads back what the order costs. A change of plan and added lines then go on to their payment, or are sent. */
export const retrieveTransactionRecord = single(
  (): AppThunk<Promise<void>> => (dispatch, getState) =>
    withBusy(async () => {
      if (!(await dispatch(readRecord(getState()))).ok) return;
      const { flowType } = getState().verdo.verdo;
      if (flowType !== 'CHANGE_OF_PLAN' && flowType !== 'ADD_SUPP_LINE') return;
      if (grandTotalOf(getState()) !== 0) return void (await dispatch(requestProceedToPayment()));
      const submit = flowType === 'CHANGE_OF_PLAN' ? changePlanForFree : handleAddSupplementaryNumber;
      if (await dispatch(submit())) navigate('ConfirmationChangePlan');
    }),
);

const showInWizard =
  (step: number, paymentPosition: number): AppThunk =>
  (dispatch) => {
    dispatch(setPaymentPositionVerdo(paymentPosition));
    dispatch(setCurrentPosition(step));
  };

const showResult = () => showInWizard(checkoutSteps.payment, paymentPositions.result);

/** Makes a paid order final and adds its device. Until it is final, nothing has been ordered. */
const submitDevice =
  (order: RootState): AppThunk<Promise<Submission>> =>
  (dispatch, getState) =>
    withBusy(async () => {
      // What was made final may have been ordered since, by a request whose answer was lost.
      const isFinal = getState().accounts.registerProfile.lastStep === 'FO-1' || (await dispatch(makeOrderFinal())).ok;
      return isFinal ? submissionOf(await dispatch(requestAddDeviceSoftBundle(order))) : 'UNSENT';
    });

/** Settles a device's payment after the gateway: a paid order is completed, any other goes back to the result. */
export const handlePayment = single(
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const before = getState();
    // A free order has no payment: the one in the store is an earlier one.
    if (before.accounts.registerProfile.paymentDetails.paymentPosition !== paymentPositions.gateway) return;
    dispatch(handlePaymentStarted());
    const { transId, kind } = before.payment.global;
    const isPaid = transId && (await dispatch(get5gPaymentStatus(transId, kind === 'deviceAddOn')));
    if (orderNumberOf(before) !== orderNumberOf(getState())) return;
    dispatch(handlePaymentSuccess());
    await dispatch(isPaid ? submitPaidOrder(transId) : showResult());
  },
);

const everyOrder = {
  orderNumber: orderNumberOf,
  beforePayment: (): AppThunk => (dispatch) => void dispatch(setLastStepFO('CREATE')),
  tryAgain: requestTryAgainCreatedetailsVerdo,
};

const reviewedOrder = {
  ...everyOrder,
  reset: () => leaveOrder('finished'),
  follow: (submission: Submission) => () => {
    if (submission === 'TAKEN') navigate('ConfirmationChangePlan');
  },
};

// The payments of these orders begin in this file and nowhere else, so this is early enough.
handInOrders({
  deviceAddOn: {
    ...everyOrder,
    showGateway: () => showInWizard(checkoutSteps.payment, paymentPositions.gateway),
    showResult,
    showConfirmation: () => (dispatch) => dispatch(setCurrentPosition(checkoutSteps.confirmation)),
    submit: submitDevice,
    follow: (submission) =>
      submission === 'UNSENT' ? showResult() : showInWizard(checkoutSteps.confirmation, paymentPositions.handled),
    abandon: () => leaveOrder('device'),
  },
  changeOfPlan: {
    ...reviewedOrder,
    submit: (order) => async (dispatch) => submissionOf(await dispatch(requestChangeOfPlan(order))),
    abandon: () => leaveOrder('planLockExpired'),
    release: () => (dispatch, getState) => {
      if (planChangeLine(getState())?.deviceAddOn) void dispatch(unlockDevice());
    },
  },
  supplementaryLines: {
    ...reviewedOrder,
    submit: (order) => async (dispatch) => submissionOf(await dispatch(addMembers(order))),
    release: releaseNumbers,
    abandon: () => leaveOrder('linesLockExpired'),
  },
});
