import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TvAppSubscription } from '@/services/api/profileApi';
import type { PendingActivationAccount } from '@/services/api/tvAppsApi';
import { currentServiceSet } from '@/store/accounts/accountDetails';
import { patch } from '@/utils/patch';

interface TvAppsState {
  /** The streaming plans of the open fibre service; empty until they are known. */
  details: Partial<TvAppSubscription>;
  isLoading: boolean;
  /** The fibre accounts whose streaming apps wait for activation. */
  pendingActivateAccountList: PendingActivationAccount[];
}

const initialState: TvAppsState = { details: {}, isLoading: false, pendingActivateAccountList: [] };

export const getTvAppDetailsStarted = createAction('tvApps/GET_TVAPP_DETAILS');
export const getTvAppDetailsSuccess = createAction<TvAppSubscription>('tvApps/GET_TVAPP_DETAILS_SUCCESS');
export const getTvAppDetailsFailed = createAction('tvApps/GET_TVAPP_DETAILS_FAILED');
export const getPendingActivationsSuccess = createAction<PendingActivationAccount[]>(
  'tvApps/REQUEST_OTT_ACTIVATION_ACCOUNT_LIST_SUCCESS',
);
export const getPendingActivationsFailed = createAction('tvApps/REQUEST_OTT_ACTIVATION_ACCOUNT_LIST_FAILED');
export const resetTvApp = createAction('tvApps/RESET_TV_APP');

export const tvApps = createReducer(initialState, (on) =>
  on
    // The plans of one service are not those of the next, which may have none to ask for.
    .addCase(currentServiceSet, (state) => patch(state, { details: {}, isLoading: false }))
    .addCase(getTvAppDetailsStarted, (state) => patch(state, { details: {}, isLoading: true }))
    .addCase(getTvAppDetailsSuccess, (state, { payload }) => patch(state, { details: payload, isLoading: false }))
    .addCase(getTvAppDetailsFailed, (state) => patch(state, { details: {}, isLoading: false }))
    .addCase(getPendingActivationsSuccess, (state, { payload }) =>
      patch(state, { pendingActivateAccountList: payload }),
    )
    .addCase(getPendingActivationsFailed, (state) => patch(state, { pendingActivateAccountList: [] }))
    .addCase(resetTvApp, () => initialState),
);
