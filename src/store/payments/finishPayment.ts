import { tabs } from '@/platform/tabs';
import { navigate, openRoutes } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { orderGivenUp, type Payment, setOrderSubmission, setPaymentWebViewError } from '@/store/payments/global';
import { getStatusOf } from '@/store/payments/global.requests';
import { lostOrders } from '@/store/payments/opened';
import { settlePayment } from '@/store/payments/opened.requests';
import { orderKindOf, orderOf } from '@/store/payments/orders';
import type { AppThunk, RootState } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { showAlert } from '@/store/ui/showAlert';
import { showRetry } from '@/store/ui/showRetry';

/** A page without a title has its address for one, and that of a gateway names the payer. */
export const logPageFailure = (title: string) => logEvent('O00', { link: title.split('?')[0] });

/** For a link of a gateway's page into an app that the phone does not have. */
export const tellAppMissing = () =>
  showAlert('This link needs another app', 'Please install that app, or choose another way on this page.');

/** Asks whether to leave a gateway's page. Nothing is cancelled by that: the bank may have taken the money already. */
export const askToLeaveGateway = (leave: () => void) => dialogBoxList('CANCEL_PAYMENT', leave);

const leavingQuestions: string[] = ['CANCEL_PAYMENT', 'UNPLACED_ORDER'];

/** For a page that has ended under that question, or under the one of a link. */
export const withdrawQuestion = (): AppThunk => (_, getState) => {
  const { body } = getState().app.dialog;
  if (typeof body === 'object' && leavingQuestions.includes(body.type)) closeDialogDispatch();
};

/** Whether the operator has answered the order of a payment, or there is no money for it. */
const isSettled = ({ paymentStatus, submission }: Payment) =>
  paymentStatus.status === 'UNSUCCESSFUL' || submission === 'TAKEN' || submission === 'REFUSED';

/** The pages on which an order is paid. */
const orderPages = ['Registeration', 'DeviceAddOnRegistration', 'VerdoPaymentContainer', 'VerdoReceiptContainer'];

/** Whether an order on a page that is still open waits for its money, or to be sent. */
export const hasWaitingOrder = ({ payment: { global } }: RootState) =>
  global.sendOrder !== null && !isSettled(global) && openRoutes().some((name) => orderPages.includes(name));

/** Names the order of a payment to whoever leaves it unplaced. */
export function tellOfUnplacedOrder(state: RootState, leave: () => void, button?: string): void {
  const kind = orderKindOf(state.payment.global);
  if (kind) dialogBoxList('UNPLACED_ORDER', leave, { orderNumber: orderOf(kind).orderNumber(state) }, button);
}

const LOOK_AGAIN_MS = 250;

/**
 * Names an order that was paid, but went with an earlier run of the app, which the phone may end at the bank. Nothing is
 * sent: nobody knows here what the operator has been told since.
 */
export const tellOfLostOrder = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  for (const order of lostOrders(getState())) {
    const { transId, orderNumber } = order;
    // Meanwhile it may have been named in another tab.
    const isLost = () => lostOrders(getState()).includes(order);
    if (!transId || (await tabs.isOrderHeld(transId)) || !isLost()) continue;
    const answer = await dispatch(getStatusOf(order));
    if (answer?.status !== 'SUCCESSFUL') continue;
    // Some customers are asked something at every start, and what is under way may end with a dialog of its own.
    const isTaken = ({ app }: RootState) => app.dialog.isVisible || app.activityModal.isVisible;
    while (isLost() && isTaken(getState())) {
      await new Promise((resolve) => setTimeout(resolve, LOOK_AGAIN_MS));
    }
    // One who is paying hears of it at the next start.
    if (!isLost()) continue;
    dispatch(settlePayment(transId));
    // It may come over a form.
    return dialogBoxList('UNPLACED_ORDER', null, { orderNumber }, 'Okay');
  }
};

/** Leads out of an order. One that is not placed and may be paid is given up by that, which its customer is told first. */
export const askToLeaveOrder =
  (leave: () => void, button?: string): AppThunk =>
  (dispatch, getState) => {
    const { global } = getState().payment;
    if (!orderKindOf(global) || isSettled(global)) return leave();
    const giveUp = () => {
      dispatch(orderGivenUp());
      dispatch(settlePayment(global.transId));
      leave();
    };
    tellOfUnplacedOrder(getState(), giveUp, button);
  };

/** Leads from the gateway's page to the result of the payment. `error` is the title of a page that broke. */
export const finishPayment =
  (error?: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(withdrawQuestion());
    const kind = orderKindOf(getState().payment.global);
    if (!kind) return navigate('PaymentStatusScreen');
    if (error) dispatch(setPaymentWebViewError(error));
    if (kind === 'deviceAddOn' && !error) dispatch(orderOf(kind).showConfirmation());
    else if (kind === 'deviceAddOn' || kind === 'signUp') dispatch(orderOf(kind).showResult());
    else navigate('VerdoReceiptContainer');
  };

/** For an order's gateway. What was paid there is still ordered: the back end is asked how it went. */
export const leaveGateway = (): AppThunk => (dispatch) => askToLeaveGateway(() => void dispatch(finishPayment()));

/** Sends the order of the payment in progress. Where that has moved on to another payment, nothing goes out. */
const sendOrder =
  (transId: Payment['transId'], from: null | 'UNSENT'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = () => getState().payment.global;
    const kind = orderKindOf(stored());
    const { sendOrder: send, submission: before } = stored();
    if (!kind || !send || stored().transId !== transId || before !== from) return;
    dispatch(setOrderSubmission('SENDING'));
    const submission = await send();
    if (submission !== 'UNSENT') dispatch(settlePayment(transId));
    if (stored().transId !== transId) return;
    dispatch(setOrderSubmission(submission));
    const { follow } = orderOf(kind);
    if (follow) dispatch(follow(submission));
    if (submission === 'UNSENT') showRetry(() => void dispatch(sendAgain(transId)));
  };

/** Sends an order that has been paid. However often its payment is found to be good, that happens once. */
export const submitPaidOrder = (transId: Payment['transId']) => sendOrder(transId, null);

/** Sends a paid order that did not get through: only ever by a press, and never with a new payment. */
export const sendAgain = (transId: Payment['transId']) => sendOrder(transId, 'UNSENT');
