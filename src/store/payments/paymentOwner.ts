/*
 * Keeps how the customer's own payments are getting on, for bills, roaming deposits and orders
 * alike. Each way to pay has a trio of actions which `startPayment` dispatches around its request,
 * and the reducer turns them into one shared `isLoading` and `error`. Bills record only that much;
 * a deposit adds its line, and an order adds the details its payment page needs.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { VemuDetails } from '@/services/types/payments';
import { patch } from '@/utils/patch';

/**
 * One slice serves all the flows, so `error` and `isLoading` tell of whichever acted last, not of
 * a particular payment.
 */
const initialState = {
  isLoading: false,
  /** Of the last order that was to be paid. */
  ownerCreateDetails: null as VemuDetails | null,
  /** The start of an order's payment sets it to false, so that its wizard can tell how that one went. */
  error: null as Failure | false | null,
  /** The line of the last roaming deposit. */
  irMsisdn: null as string | null,
};

/**
 * `success` carries nothing: the details of a bill's payment are kept with the payment in progress
 * instead.
 */
export const ownerVemu = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_VEMU'),
  success: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_VEMU_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_VEMU_FAILED'),
};

export const ownerIpay88 = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_IPAY88'),
  success: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_IPAY88_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_IPAY88_FAILED'),
};

/**
 * The payload is the mobile number from the request, which the flow supplies itself.
 */
export const roamingDeposit = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_INTERNATIONAL_ROAMING'),
  success: createAction<{ payIrMsisdn: string }>('payment/REQUEST_OWNER_CREATE_DETAILS_INTERNATIONAL_ROAMING_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_INTERNATIONAL_ROAMING_FAILED'),
};

/**
 * `success` carries the details here and in the three trios below, so `startPayment` can call it
 * directly with the answer.
 */
export const ostraPayment = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_OSTRA'),
  success: createAction<VemuDetails>('payment/REQUEST_OWNER_CREATE_DETAILS_OSTRA_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_OSTRA_FAILED'),
};

export const verdoPayment = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO'),
  success: createAction<VemuDetails>('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_FAILED'),
};

export const verdoCopPayment = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_COP'),
  success: createAction<VemuDetails>('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_COP_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_COP_FAILED'),
};

export const verdoAddSuppPayment = {
  started: createAction('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_ADD_SUPP'),
  success: createAction<VemuDetails>('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_ADD_SUPP_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_OWNER_CREATE_DETAILS_VERDO_ADD_SUPP_FAILED'),
};

/**
 * The trios are grouped by what their `success` carries, since that decides what the reducer can
 * store.
 */
export const paymentOwner = createReducer(initialState, (on) => {
  // Neither a start nor a success clears `error` here, so a failure stays until a later failure or
  // the start of an order's payment replaces it.
  for (const { started, success, failed } of [ownerVemu, ownerIpay88]) {
    on.addCase(started, (state) => patch(state, { isLoading: true }))
      .addCase(success, (state) => patch(state, { isLoading: false }))
      .addCase(failed, (state, { payload }) => patch(state, { isLoading: false, error: payload }));
  }
  // A failed deposit leaves `irMsisdn` at the line of the last one that succeeded.
  on.addCase(roamingDeposit.started, (state) => patch(state, { isLoading: true }))
    .addCase(roamingDeposit.success, (state, { payload }) =>
      patch(state, { isLoading: false, irMsisdn: payload.payIrMsisdn }),
    )
    .addCase(roamingDeposit.failed, (state, { payload }) => patch(state, { isLoading: false, error: payload }));
  // `error` goes from false to a failure or stays false, which tells a finished start from one
  // that went wrong. `ownerCreateDetails` isn't cleared at the start, so until a success it still
  // holds those of the previous order.
  for (const { started, success, failed } of [ostraPayment, verdoPayment, verdoCopPayment, verdoAddSuppPayment]) {
    on.addCase(started, (state) => patch(state, { isLoading: true, error: false }))
      .addCase(success, (state, { payload }) => patch(state, { isLoading: false, ownerCreateDetails: payload }))
      .addCase(failed, (state, { payload }) => patch(state, { isLoading: false, error: payload }));
  }
});
