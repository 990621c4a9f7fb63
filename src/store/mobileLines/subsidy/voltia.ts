import { createAction, createReducer } from '@reduxjs/toolkit';

import type { VoltiaResult, VoltiaSubscription } from '@/services/types/lineServices';
import { currentServiceSet } from '@/store/accounts/accountDetails';
import { patch } from '@/utils/patch';

const initialState = {
  /** The line that all of this is about. */
  line: null as string | null,
  isLoading: false,
  hasError: false,
  eligible: false,
  eligibleData: {} as Partial<VoltiaResult>,
  registerData: {},
  subscribeData: {} as Partial<VoltiaSubscription>,
  subscribeEligible: false,
  /** True when the subsidy can't be cancelled today. */
  terminateEligible: undefined as boolean | undefined,
  msisdnEligibility: true,
};

export const subscribeStarted = createAction('voltia/GET_VOLTIA_SUBSCRIBE');
export const subscribeSuccess = createAction<VoltiaSubscription>('voltia/GET_VOLTIA_SUBSCRIBE_SUCCESS');
export const subscribeFailed = createAction('voltia/GET_VOLTIA_SUBSCRIBE_FAILED');
export const eligibleStarted = createAction('voltia/GET_VOLTIA_ELIGIBLE');
export const eligibleSuccess = createAction<VoltiaResult>('voltia/GET_VOLTIA_ELIGIBLE_SUCCESS');
export const eligibleFailed = createAction('voltia/GET_VOLTIA_ELIGIBLE_FAILED');
export const registerStarted = createAction('voltia/SET_VOLTIA_REGISTER');
export const registerFailed = createAction('voltia/SET_VOLTIA_REGISTER_FAILED');
export const terminationStarted = createAction('voltia/SET_VOLTIA_TERMINATION');
export const terminationFailed = createAction('voltia/SET_VOLTIA_TERMINATION_FAILED');

/** The government's subsidy for mobile data, of the open line. */
export const voltia = createReducer(initialState, (on) =>
  on
    // A claim names the number of the last check: that must never be another line's.
    .addCase(currentServiceSet, (state, { payload: { serviceObj } }) =>
      serviceObj.ServiceID === state.line ? state : { ...initialState, line: serviceObj.ServiceID },
    )
    .addCase(subscribeSuccess, (state, { payload }) =>
      patch(state, {
        hasError: false,
        subscribeData: payload,
        subscribeEligible: payload.packageEligibility,
        terminateEligible: payload.terminationEligibility,
      }),
    )
    .addCase(subscribeFailed, (state) => patch(state, { hasError: true }))
    .addCase(eligibleStarted, (state) => patch(state, { isLoading: true }))
    .addCase(eligibleSuccess, (state, { payload }) => patch(state, { eligibleData: payload })),
);
