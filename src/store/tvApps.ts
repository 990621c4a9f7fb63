import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TvAppSubscription } from '@/services/api/profileApi';

interface TvAppsState {
  /** The streaming plans of the open fibre service; empty until they are known. */
  details: Partial<TvAppSubscription>;
  isLoading: boolean;
}

const initialState: TvAppsState = { details: {}, isLoading: false };

export const getTvAppDetailsStarted = createAction('tvApps/GET_TVAPP_DETAILS');
export const getTvAppDetailsSuccess = createAction<TvAppSubscription>('tvApps/GET_TVAPP_DETAILS_SUCCESS');
export const getTvAppDetailsFailed = createAction('tvApps/GET_TVAPP_DETAILS_FAILED');
export const resetTvApp = createAction('tvApps/RESET_TV_APP');

export const tvApps = createReducer(initialState, (on) =>
  on
    .addCase(getTvAppDetailsStarted, (state) => {
      Object.assign(state, { details: {}, isLoading: true });
    })
    .addCase(getTvAppDetailsSuccess, (state, { payload }) => {
      Object.assign(state, { details: payload, isLoading: false });
    })
    .addCase(getTvAppDetailsFailed, (state) => {
      Object.assign(state, { details: {}, isLoading: false });
    })
    .addCase(resetTvApp, () => initialState),
);
