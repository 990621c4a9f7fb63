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

/**
 * What has become of an order that was sent. Only one that is "UNSENT" may go out again: it never reached the operator, or
 * the answer was lost.
 */
export type Submission = 'TAKEN' | 'REFUSED' | 'UNSENT';

type PaymentKind = 'bills' | 'deposit' | 'signUp' | 'deviceAddOn' | 'changeOfPlan' | 'supplementaryLines';

const initialState = {
  /** What is paid. */
  kind: 'bills' as PaymentKind,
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
  /** The accounts that are paid. A new customer has none yet. */
  accountNumbers: [] as string[],
  paymentStatus: {} as PaymentStatus,
  /** Sends the order that this payment is for; nothing once that was given up. */
  sendOrder: null as (() => Promise<Submission>) | null,
  submission: null as 'SENDING' | Submission | null,
};

/** The payment that was created last, on its way from the gateway's page to its result. */
export type Payment = typeof initialState;

type NewPayment = Pick<Payment, 'kind' | 'transId' | 'systemName' | 'createDetails' | 'accountNumbers' | 'sendOrder'>;

export const paymentCreated = createAction<NewPayment>('payment/PAYMENT_CREATED');
export const setIRParams = createAction<IRParams>('payment/SET_IR_PARAMS');
export const setPaymentWebViewError = createAction<string>('payment/SET_PAYMENT_WEBVIEW_ERROR');
export const resetPaymentStatus = createAction('payment/CLEAR_PAYMENT_STATUS');
export const getPaymentStatusStarted = createAction('payment/GET_PAYMENT_STATUS');
export const getPaymentStatusSuccess = createAction<PaymentStatus>('payment/GET_PAYMENT_STATUS_SUCCESS');
export const getPaymentStatusFailed = createAction<Failure | string>('payment/GET_PAYMENT_STATUS_FAILED');
export const setOrderSubmission = createAction<Payment['submission']>('payment/SET_ORDER_SUBMISSION');
export const orderGivenUp = createAction('payment/ORDER_GIVEN_UP');

export const paymentGlobal = createReducer(initialState, (on) =>
  on
    // A result that outlived its payment would send an order again, or thank for what was not paid.
    .addCase(paymentCreated, ({ iRParams }, { payload }) => ({ ...initialState, iRParams, ...payload }))
    .addCase(setIRParams, (state, { payload }) => patch(state, { iRParams: payload }))
    .addCase(setPaymentWebViewError, (state, { payload }) => patch(state, { webViewError: payload }))
    .addCase(resetPaymentStatus, (state) => patch(state, { isLoading: true, paymentStatus: {} }))
    .addCase(getPaymentStatusStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getPaymentStatusSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, paymentStatus: payload }),
    )
    .addCase(getPaymentStatusFailed, (state, { payload }) => patch(state, { isLoading: false, hasError: payload }))
    .addCase(setOrderSubmission, (state, { payload }) => patch(state, { submission: payload }))
    .addCase(orderGivenUp, (state) => patch(state, { sendOrder: null })),
);
