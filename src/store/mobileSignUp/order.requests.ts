import { type CapitalAnswer, type Failure, firstErrorText, refusalOf } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore, stateNow } from '@/store/getStore';
import { guard, single } from '@/store/guards';
import { checkoutSteps, paymentPositions } from '@/store/mobileLines/checkout/checkoutState';
import { isChangeOfPlan, signUpLines } from '@/store/mobileSignUp/managePlan';
import { reserveNewNumber } from '@/store/mobileSignUp/numbers.requests';
import { isDevicePlan, transactionIdOf } from '@/store/mobileSignUp/ostra';
import { chooseAnotherDevice } from '@/store/mobileSignUp/ostra.requests';
import { updateTransactionRecordOstra } from '@/store/mobileSignUp/record.requests';
import {
  changePlanOrder,
  lockDeviceFailed,
  lockDeviceStarted,
  lockDeviceSuccess,
  mobileOrder,
  proceedToPaymentStarted,
  proceedToPaymentSuccess,
  reserveNumberStarted,
  reserveNumberSuccess,
  setCurrentPositionOstra,
  setLastStepFOOstra,
  setPaymentPosition,
  setReservedFailed,
  setReservedSuccess,
} from '@/store/mobileSignUp/registerProfile';
import type { Submission } from '@/store/payments/global';
import { handInOrders, submissionOf } from '@/store/payments/orders';
import { requestOwnerCreatedetailsOstra } from '@/store/payments/paymentOwner.requests';
import { type Outcome, request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { showRetry } from '@/store/ui/showRetry';
import { withBusy } from '@/store/ui/withBusy';
import type { CartLine } from '@/utils/products/mobileCart';

// From "SUBMIT" to the order: the record becomes final, the device is locked, and then the customer pays or the order
// is created at once.

handInOrders({
  signUp: {
    orderNumber: transactionIdOf,
    accountCode: ({ ostra }) => ostra.registerProfile.accountCode,
    foreignerCharge: ({ ostra }) => ostra.registerProfile.paymentDetails.foreignerCharge,
    beforePayment: () => (dispatch) => dispatch(setLastStepFOOstra('CREATE')),
    submit: (paid) => submitPaid(paid),
    showGateway: () => (dispatch) => {
      dispatch(setCurrentPositionOstra(checkoutSteps.payment));
      dispatch(setPaymentPosition(paymentPositions.gateway));
    },
    showResult: () => (dispatch) => dispatch(setPaymentPosition(paymentPositions.result)),
  },
});

const isAccepted = ({ Status }: CapitalAnswer) => Status?.Type === 'OK';

/** Sends the running order's number, and logs that it did. */
function withOrderNumber<Answer>(send: (order: { TransactionID?: string }) => Promise<Answer>, state = stateNow()) {
  const transactionId = transactionIdOf(state);
  logEvent('QO28', { transactionId });
  return send({ TransactionID: transactionId });
}

function explain(failure: Failure): void {
  const isSoldOut = /no stock available/i.test(firstErrorText(failure.data));
  if (isSoldOut) dialogBoxList('DEVICE_NO_STOCK', () => getStore().dispatch(chooseAnotherDevice()));
  else dialogBoxList('GENERIC_ERROR_DIALOG');
}

/** Holds the cart's device for the order. It shows no dialog. */
const lockDevice = request({
  start: lockDeviceStarted,
  send: () => withOrderNumber(ostraApi.lockDevice),
  test: isAccepted,
  done: () => lockDeviceSuccess(),
  failed: (failure) => lockDeviceFailed(refusalOf(failure) ? 'Unsuccessful to lock device' : failure),
  isBusy: true,
});

/** Whether the order has its device, or needs none. When not, the customer knows by then. */
export const secureDevice = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (!isDevicePlan(getState())) return true;
  const outcome = await dispatch(lockDevice());
  if (!outcome.ok && outcome.failure) explain(outcome.failure);
  return outcome.ok;
};

const oneOrder = guard();

function order(actions: typeof mobileOrder | typeof changePlanOrder, send: typeof sendMobileOrder) {
  return request({
    start: actions.started,
    send,
    test: isAccepted,
    done: () => actions.success(),
    failed: (failure) =>
      refusalOf(failure) ? actions.unsuccessful('Unsuccessful create order') : actions.failed(failure),
    isBusy: true,
    isSingle: oneOrder,
  });
}

const sendMobileOrder = (state: RootState) => withOrderNumber(ostraApi.createQuasorMobileOrder, state);

const requestCreateMobileOrder = order(mobileOrder, sendMobileOrder);

const changePlanSubmitOrder = order(changePlanOrder, (state) => {
  const [line] = signUpLines(state);
  return ostraApi.createQuasorChangePlanOrder({
    PrimaryOfferingId: line?.offeringId,
    SubscriberId: line?.subscriberId,
    MSISDN: state.ostra.managePlan.selectedMsisdn,
    TransactionID: transactionIdOf(state),
    BundleOfferingId: line?.bundleOfferingId,
    QuasorChildOfferingId: line?.quasorChildOfferingId,
  });
});

/** Creates the order of the kind that the cart holds. */
const createOrder = (state: RootState) =>
  isChangeOfPlan(state) ? changePlanSubmitOrder(state) : requestCreateMobileOrder(state);

/**
 * Places an order that costs nothing. An answer leads to the confirmation, which tells whether it was taken. After any
 * other end the customer can send it again.
 */
export const submitOrder = (): AppThunk<Promise<Outcome<CapitalAnswer>>> => async (dispatch, getState) => {
  const outcome = await dispatch(createOrder(getState()));
  if (outcome.ok || (outcome.failure && refusalOf(outcome.failure))) {
    dispatch(setCurrentPositionOstra(checkoutSteps.confirmation));
  } else if (outcome.failure) explain(outcome.failure);
  return outcome;
};

const submitPaid =
  (paid: RootState): AppThunk<Promise<Submission>> =>
  async (dispatch) =>
    submissionOf(await dispatch(createOrder(paid)));

type Flow = () => AppThunk<Promise<unknown>>;

/** With nothing to pay, the order takes the place of the payment. */
const payOrOrder: Flow = () => async (dispatch, getState) => {
  const isFree = getState().ostra.registerProfile.paymentDetails.grandTotal === 0;
  if (isFree) dispatch(reserveNumberSuccess());
  if (!(await dispatch(secureDevice()))) return;
  if (isFree) return dispatch(submitOrder());
  const outcome = await dispatch(requestOwnerCreatedetailsOstra());
  if (outcome.ok) dispatch(proceedToPaymentSuccess());
  else if (outcome.failure) showRetry(() => void dispatch(requestTryAgainCreatedetailsOstra()));
};

const finalize: Flow = () => async (dispatch) => {
  const outcome = await dispatch(updateTransactionRecordOstra({ status: 1, step: 'FO-1' }));
  if (outcome.ok) await dispatch(payOrOrder());
  else if (outcome.failure) showRetry(() => void dispatch(requestTryAgainUpdateTransactionRecord()));
};

/** Goes on from where the last "SUBMIT" stopped. */
const resume =
  (started: typeof proceedToPaymentStarted | typeof reserveNumberStarted): Flow =>
  () =>
  (dispatch, getState) => {
    dispatch(started());
    return dispatch(getState().ostra.registerProfile.finalizeOrder.lastStep === 'CREATE' ? payOrOrder() : finalize());
  };

const reserveAgain: Flow = () => async (dispatch, getState) => {
  const { finalizeOrder, registerProfile } = getState().ostra.registerProfile;
  const order = {
    IdValue: registerProfile.idValue,
    IdType: registerProfile.idType,
    RefNo: transactionIdOf(getState()),
  };
  const [held, lost]: [CartLine[], CartLine[]] = [[], []];
  for (const line of finalizeOrder.reservedNumberFailed.filter(({ type }) => type === 'New Number')) {
    const isHeld = await dispatch(reserveNewNumber({ ...order, MSISDN: line.number ?? '' }, true));
    (isHeld ? held : lost).push(line);
  }
  dispatch(setReservedSuccess(held));
  dispatch(setReservedFailed(lost));
  if (lost.length === 0) return dispatch(finalize());
  const numbers = lost.map(({ id, number }) => ({ id, number: number ?? '' }));
  showRetry(() => void dispatch(requestTryAgainReserveNumber()), numbers);
};

const oneSubmission = guard();

/** However the chain is entered, one runs at a time, under one overlay. */
const entry = (flow: Flow): Flow => single(() => (dispatch) => withBusy(() => dispatch(flow())), oneSubmission);

/** "SUBMIT" of an order that costs something. */
export const requestProceedToPayment = entry(resume(proceedToPaymentStarted));

/** "SUBMIT" of an exempt customer's new numbers, which cost nothing. */
export const reserveNumber = entry(resume(reserveNumberStarted));

const requestTryAgainUpdateTransactionRecord = entry(finalize);

/** Starts a new payment for the order. */
export const requestTryAgainCreatedetailsOstra = entry(payOrOrder);

/** Checks the new numbers again that could not be held, and goes on once all are. */
const requestTryAgainReserveNumber = entry(reserveAgain);
