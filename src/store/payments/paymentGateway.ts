import { createReducer } from '@reduxjs/toolkit';

import type { PaymentStatus } from '@/services/types/payments';
import { getPaymentStatusFailed, getPaymentStatusStarted, getPaymentStatusSuccess } from '@/store/payments/global';
import { patch } from '@/utils/patch';

const initialState = {
  isLoading: false,
  paymentGatewayResponse: null,
  errorMessage: null,
  paymentStatus: {} as PaymentStatus,
  isInterRoamPayment: false,
  irMsisdn: null,
};

/** Follows the status queries and keeps the last answer, whichever payment it was for. No screen goes by it. */
export const paymentGateway = createReducer(initialState, (on) =>
  on
    .addCase(getPaymentStatusStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getPaymentStatusSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, paymentStatus: payload }),
    )
    .addCase(getPaymentStatusFailed, (state) => patch(state, { isLoading: false })),
);
