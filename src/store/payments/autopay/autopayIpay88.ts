/*
 * Holds the prepared details for the gateway's page, with the loading flag and the last failure of
 * preparing them. A registration and a termination both write here, so the details are those of
 * the latest successful preparation.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { AutopayCreateDetails } from '@/services/types/autopay';
import { patch } from '@/utils/patch';

/** What the page of the gateway has to be told. Nothing of a card is kept. */
export type AutopayPageDetails = Omit<AutopayCreateDetails, 'CCID'>;

const initialState = {
  isLoading: false,
  autopayCreateDetails: null as AutopayPageDetails | null,
  error: null as Failure | null,
};

export const autopayDetailsStarted = createAction('payment/GET_AUTOPAY_CREATE_DETAILS_IPAY88');
export const autopayDetailsSuccess = createAction<AutopayPageDetails>(
  'payment/GET_AUTOPAY_CREATE_DETAILS_IPAY88_SUCCESS',
);
export const autopayDetailsFailed = createAction<Failure>('payment/GET_AUTOPAY_CREATE_DETAILS_IPAY88_FAILED');

/**
 * A start changes only isLoading. Earlier details outlast a failure, and an earlier error outlasts
 * a success, so neither field alone tells how the last request ended.
 */
export const autopayIpay88 = createReducer(initialState, (on) =>
  on
    .addCase(autopayDetailsStarted, (state) => patch(state, { isLoading: true }))
    .addCase(autopayDetailsSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, autopayCreateDetails: payload }),
    )
    .addCase(autopayDetailsFailed, (state, { payload }) => patch(state, { isLoading: false, error: payload })),
);
