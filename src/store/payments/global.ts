import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { AddOnRequest } from '@/services/types/accountChanges';
import type { CreateDetails, PaymentStatus } from '@/services/types/payments';
import { patch } from '@/utils/patch';

/** The roaming add-on that waits for its deposit. */
export interface IRParams {
  params: AddOnRequest;
  vas: { Action: 'ENABLE'; MSISDN: string; ProductName: string };
}

/** What has become of an order that was sent. Only one that is "UNSENT" never reached the operator, and may go out again. */
export type Submission = 'TAKEN' | 'REFUSED' | 'UNSENT';

const initialState = {
  /** The status is being asked for. */
  isLoading: false,
  hasError: null as Failure | string | null,
  /** The title of the error page on which the gateway ended. */
  webViewError: null as string | null,
  iRParams: null as IRParams | null,
  transId: null as string | null,
  /** Tells which gateway knows the transaction. */
  systemName: null as string | null,
  createDetails: null as CreateDetails | null,
  /** The account that is paid; of several, the first. */
  accountNumber: null as string | null,
  paymentStatus: {} as PaymentStatus,
  /** Sends the order that this payment is for. */
  sendOrder: null as (() => Promise<Submission>) | null,
  submission: null as 'SENDING' | Submission | null,
  // What the payment is for. With none of these it pays bills.
  isNonOwner: false,
  isIRPayment: false,
  isOstra: false,
  isVerdo: false,
  isVerdoCop: false,
  isVerdoAddSupp: false,
};

/** The payment that was created last, on its way from the gateway's page to its result. */
export type Payment = typeof initialState;

export const paymentCreated = createAction<{ accountNumber?: string; sendOrder?: Payment['sendOrder'] }>(
  'payment/PAYMENT_CREATED',
);
export const paymentResumed = createAction<Payment>('payment/PAYMENT_RESUMED');
export const setGlobalCreateDetails = createAction<CreateDetails>('payment/SET_GLOBAL_CREATE_DETAILS');
export const setGlobalPaymentSystemName = createAction<string>('payment/SET_PAYMENT_GLOBAL_VARIABLES_SYSTEM_NAME');
export const setPaymentTransactionId = createAction<string>('payment/SET_PAYMENT_GLOBAL_VARIABLES_TRANS_ID');
export const isNonOwnerPayment = createAction('payment/IS_NON_OWNER_PAYMENT');
export const isIrPayment = createAction('payment/IS_IR_PAYMENT');
export const setIRParams = createAction<IRParams>('payment/SET_IR_PARAMS');
export const setOstraPayment = createAction('payment/SET_PAYMENT_OSTRA_PAYMENT');
export const setVerdoPayment = createAction('payment/SET_PAYMENT_VERDO_PAYMENT');
export const setVerdoCopPayment = createAction('payment/SET_PAYMENT_VERDO_COP_PAYMENT');
export const setVerdoAddSuppPayment = createAction('payment/SET_PAYMENT_VERDO_ADD_SUPP_PAYMENT');
export const setPaymentWebViewError = createAction<string>('payment/SET_PAYMENT_WEBVIEW_ERROR');
export const resetPaymentFlag = createAction('payment/RESET_PAYMENT_FLAG');
export const resetVerdoPaymentFlag = createAction('payment/RESET_VERDO_PAYMENT_FLAG');
export const resetPaymentStatus = createAction('payment/CLEAR_PAYMENT_STATUS');
export const getPaymentStatusStarted = createAction('payment/GET_PAYMENT_STATUS');
export const getPaymentStatusSuccess = createAction<PaymentStatus>('payment/GET_PAYMENT_STATUS_SUCCESS');
export const getPaymentStatusFailed = createAction<Failure | string>('payment/GET_PAYMENT_STATUS_FAILED');
export const setOrderSubmission = createAction<Payment['submission']>('payment/SET_ORDER_SUBMISSION');

export const paymentGlobal = createReducer(initialState, (on) =>
  on
    // A mark or a result that outlived its payment would send an order again, or thank for what was not paid.
    .addCase(paymentCreated, ({ iRParams }, { payload: { accountNumber = null, sendOrder = null } }) => ({
      ...initialState,
      iRParams,
      accountNumber,
      sendOrder,
    }))
    .addCase(paymentResumed, (_, { payload }) => payload)
    .addCase(setGlobalCreateDetails, (state, { payload }) => patch(state, { createDetails: payload }))
    .addCase(setGlobalPaymentSystemName, (state, { payload }) => patch(state, { systemName: payload }))
    .addCase(setPaymentTransactionId, (state, { payload }) => patch(state, { transId: payload }))
    .addCase(isNonOwnerPayment, (state) => patch(state, { isNonOwner: true }))
    .addCase(isIrPayment, (state) => patch(state, { isIRPayment: true }))
    .addCase(setIRParams, (state, { payload }) => patch(state, { iRParams: payload }))
    .addCase(setOstraPayment, (state) => patch(state, { isOstra: true }))
    .addCase(setVerdoPayment, (state) => patch(state, { isVerdo: true }))
    .addCase(setVerdoCopPayment, (state) => patch(state, { isVerdoCop: true }))
    .addCase(setVerdoAddSuppPayment, (state) => patch(state, { isVerdoAddSupp: true }))
    .addCase(setPaymentWebViewError, (state, { payload }) => patch(state, { webViewError: payload }))
    .addCase(resetPaymentFlag, (state) => patch(state, { isNonOwner: false, isIRPayment: false }))
    .addCase(resetVerdoPaymentFlag, (state) =>
      patch(state, { isVerdo: false, isVerdoCop: false, isVerdoAddSupp: false }),
    )
    .addCase(resetPaymentStatus, (state) => patch(state, { isLoading: true, paymentStatus: {} }))
    .addCase(getPaymentStatusStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getPaymentStatusSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, paymentStatus: payload }),
    )
    .addCase(getPaymentStatusFailed, (state, { payload }) => patch(state, { isLoading: false, hasError: payload }))
    .addCase(setOrderSubmission, (state, { payload }) => patch(state, { submission: payload })),
);
