import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type Payment, setOrderSubmission, setPaymentWebViewError } from '@/store/payments/global';
import { orderKindOf, orderOf, type SubmittedOrder } from '@/store/payments/orders';
import type { AppThunk } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';

/** A page without a title has its address for one, and that of a gateway names the payer. */
export const logPageFailure = (title: string) => logEvent('O00', { link: title.split('?')[0] });

/** Leads from the gateway's page to the result of the payment. `error` is the title of a page that broke. */
export const finishPayment =
  (error?: string): AppThunk =>
  (dispatch, getState) => {
    // It is too late to cancel: whoever said yes now would take a paid bill for unpaid.
    const { body } = getState().app.dialog;
    if (typeof body === 'object' && body.type === 'CANCEL_PAYMENT') closeDialogDispatch();

    const kind = orderKindOf(getState().payment.global);
    if (!kind) return navigate('PaymentStatusScreen');
    if (error) dispatch(setPaymentWebViewError(error));
    if (kind === 'deviceAddOn' && !error) dispatch(orderOf(kind).showConfirmation());
    else if (kind === 'deviceAddOn' || kind === 'signUp') dispatch(orderOf(kind).showResult());
    else navigate('VerdoReceiptContainer');
  };

/** Submits the order that a payment has paid for. However often its result is shown, that happens once. */
export const submitPaidOrder =
  ({ transId }: Payment, order: SubmittedOrder): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isCurrent = () => getState().payment.global.transId === transId;
    if (!isCurrent() || getState().payment.global.submission) return;
    dispatch(setOrderSubmission('SENDING'));
    const isTaken = await dispatch(order.submit());
    if (!isCurrent()) return;
    dispatch(setOrderSubmission(isTaken ? 'TAKEN' : 'FAILED'));
    if (isTaken) navigate('ConfirmationChangePlan');
  };
