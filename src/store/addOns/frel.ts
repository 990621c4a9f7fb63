import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { ChangePlanLeadAnswer } from '@/services/types/changePlan';
import { patch } from '@/utils/patch';

const initialState = {
  isLoading: false,
  /** Of the last request for cloud gaming. */
  hasError: false,
  // Of the last request for a plan upgrade.
  errorMessage: null as Failure | null,
  order: {} as ChangePlanLeadAnswer,
};

export const createOrderStarted = createAction('frel/CREATE_ORDER');
export const createOrderSuccess = createAction<ChangePlanLeadAnswer>('frel/CREATE_ORDER/SUCCESS');
export const createOrderFailed = createAction<Failure>('frel/CREATE_ORDER/FAILED');
export const cloudGamingStarted = createAction('frel/GET_PRODUCTS/CLOUD_GAMING_FORM_SUBMISSION');
export const cloudGamingSuccess = createAction('frel/GET_PRODUCTS/CLOUD_GAMING_FORM_SUBMISSION_SUCCESS');
export const cloudGamingFailed = createAction('frel/GET_PRODUCTS/CLOUD_GAMING_FORM_SUBMISSION_FAILED');

/** How far the requests for a plan upgrade and for cloud gaming are. */
export const frel = createReducer(initialState, (on) =>
  on
    .addCase(createOrderStarted, () => ({ ...initialState, isLoading: true }))
    .addCase(createOrderSuccess, (state, { payload }) => patch(state, { isLoading: false, order: payload }))
    .addCase(createOrderFailed, (_state, { payload }) => ({ ...initialState, errorMessage: payload }))
    .addCase(cloudGamingStarted, (state) => patch(state, { isLoading: true }))
    .addCase(cloudGamingSuccess, (state) => patch(state, { isLoading: false, hasError: false }))
    .addCase(cloudGamingFailed, (state) => patch(state, { isLoading: false, hasError: true })),
);
