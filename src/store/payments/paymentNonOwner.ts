import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { PayForAnyoneHistoryEntry } from '@/services/types/payments';
import { patch } from '@/utils/patch';

/** What a payer has typed into the form, as they typed it. */
export interface PayForAnyoneEntry {
  BillingAccountNo: string;
  AmountToBePaid: string;
  Email: string;
}

const initialState = {
  /** One flag for all requests of this slice. */
  isLoading: false,
  /** The entry that was checked last. */
  nonOwnerVerification: null as PayForAnyoneEntry | null,
  nonOwnerHistory: [] as PayForAnyoneHistoryEntry[],
  error: null as Failure | string | false | null,
};

export const verification = {
  started: createAction('payment/GET_NON_OWNER_ACCOUNT_VERIFICATION'),
  success: createAction<PayForAnyoneEntry>('payment/GET_NON_OWNER_ACCOUNT_VERIFICATION_SUCCESS'),
  failed: createAction<Failure>('payment/GET_NON_OWNER_ACCOUNT_VERIFICATION_FAILED'),
};

export const nonOwnerVemu = {
  started: createAction('payment/REQUEST_NON_OWNER_CREATE_DETAILS_VEMU'),
  success: createAction('payment/REQUEST_NON_OWNER_CREATE_DETAILS_VEMU_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_NON_OWNER_CREATE_DETAILS_VEMU_FAILED'),
};

export const nonOwnerIpay88 = {
  started: createAction('payment/REQUEST_NON_OWNER_CREATE_DETAILS_IPAY88'),
  success: createAction('payment/REQUEST_NON_OWNER_CREATE_DETAILS_IPAY88_SUCCESS'),
  failed: createAction<Failure>('payment/REQUEST_NON_OWNER_CREATE_DETAILS_IPAY88_FAILED'),
};

export const paymentHistory = {
  started: createAction('payment/GET_NON_OWNER_ACCOUNT_PAYMENT_HISTORY'),
  success: createAction<PayForAnyoneHistoryEntry[]>('payment/GET_NON_OWNER_ACCOUNT_PAYMENT_HISTORY_SUCCESS'),
  failed: createAction<Failure>('payment/GET_NON_OWNER_ACCOUNT_PAYMENT_HISTORY_FAILED'),
  refused: createAction<string>('payment/GET_NON_OWNER_ACCOUNT_PAYMENT_HISTORY_TIBCO_FAILED'),
};

export const resetNonOwnerState = createAction('payment/RESET_NON_OWNER_ACCOUNT_STATE');

export const paymentNonOwner = createReducer(initialState, (on) => {
  for (const { started, failed } of [verification, nonOwnerVemu, nonOwnerIpay88, paymentHistory]) {
    on.addCase(started, (state) => patch(state, { isLoading: true }));
    on.addCase(failed, (state, { payload }) => patch(state, { isLoading: false, error: payload }));
  }
  on.addCase(verification.success, (state, { payload }) =>
    patch(state, { isLoading: false, error: null, nonOwnerVerification: payload }),
  )
    .addCase(paymentHistory.success, (state, { payload }) =>
      patch(state, { isLoading: false, error: null, nonOwnerHistory: payload }),
    )
    .addCase(paymentHistory.refused, (state, { payload }) => patch(state, { isLoading: false, error: payload }))
    .addCase(resetNonOwnerState, (state) => patch(state, { isLoading: false, error: false }))
    .addMatcher(isAnyOf(nonOwnerVemu.success, nonOwnerIpay88.success), (state) => patch(state, { isLoading: false }));
});
