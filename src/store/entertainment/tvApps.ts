import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { PendingActivationAccount, TvAppSubscription } from '@/services/types/streaming';
import { currentServiceSet } from '@/store/accounts/accountDetails';
import { patch } from '@/utils/patch';
import type { StreamingAppEntitlement, StreamingAppOffer } from '@/utils/products/streamingApps';

/** The page of a partner on which the customer activates its app. */
export interface ActivatedOtt {
  merchantId: number;
  redirectionUrl: string;
}

interface TvAppsState {
  /** The catalogue that the customer orders from; for the apps of a plan, later with their checked login ids. */
  tvAppList: StreamingAppOffer[];
  tvAppSoftBundleList: StreamingAppOffer[];
  // All requests share these two.
  isLoading: boolean;
  hasError: boolean;
  /** The streaming plans of the open fibre service; empty until they are known. */
  details: Partial<TvAppSubscription>;
  /** The last order. An accepted one may have an empty reference. */
  order: { refNo: string | null };
  activatedOtt: ActivatedOtt | null;
  /** The apps of the open service; those that wait for activation come first. */
  subscribeTvApps: StreamingAppEntitlement[];
  /** The fibre accounts whose streaming apps wait for activation. */
  pendingActivateAccountList: PendingActivationAccount[];
}

const initialState: TvAppsState = {
  tvAppList: [],
  tvAppSoftBundleList: [],
  isLoading: false,
  hasError: false,
  details: {},
  order: { refNo: null },
  activatedOtt: null,
  subscribeTvApps: [],
  pendingActivateAccountList: [],
};

export const getTvAppListStarted = createAction('tvApps/GET_TVAPP_LIST');
export const getTvAppListSuccess = createAction<StreamingAppOffer[]>('tvApps/GET_TVAPP_LIST_SUCCESS');
export const getTvAppListFailed = createAction('tvApps/GET_TVAPP_LIST_FAILED');
export const getSoftBundlesSuccess = createAction<StreamingAppOffer[]>('tvApps/GET_TVAPP_SOFT_BUNDLE_LIST_SUCCESS');
export const getSoftBundlesFailed = createAction('tvApps/GET_TVAPP_SOFT_BUNDLE_LIST_FAILED');
export const tvAppListUpdated = createAction<StreamingAppOffer[]>('tvApps/SET_UPDATED_TVAPP_LIST');
export const getTvAppDetailsStarted = createAction('tvApps/GET_TVAPP_DETAILS');
export const getTvAppDetailsSuccess = createAction<TvAppSubscription>('tvApps/GET_TVAPP_DETAILS_SUCCESS');
export const getTvAppDetailsFailed = createAction('tvApps/GET_TVAPP_DETAILS_FAILED');
export const getEntitlementsStarted = createAction('tvApps/GET_SUBSCRIBE_TVAPPS');
export const getEntitlementsSuccess = createAction<StreamingAppEntitlement[]>('tvApps/GET_SUBSCRIBE_TVAPPS_SUCCESS');
export const getEntitlementsFailed = createAction('tvApps/GET_SUBSCRIBE_TVAPPS_FAILED');
export const orderRefNoSet = createAction<string>('tvApps/SET_TVAPP_LIST_ORDER_REFNO');
export const resetOrderRefNo = createAction('tvApps/RESET_TV_APP_ORDER_REFNO');
export const ottActivationStarted = createAction('tvApps/REQUEST_OTT_ACTIVATION');
export const ottActivationSuccess = createAction<ActivatedOtt>('tvApps/REQUEST_OTT_ACTIVATION_SUCCESS');
export const ottActivationFailed = createAction('tvApps/REQUEST_OTT_ACTIVATION_FAILED');
export const getPendingActivationsSuccess = createAction<PendingActivationAccount[]>(
  'tvApps/REQUEST_OTT_ACTIVATION_ACCOUNT_LIST_SUCCESS',
);
export const getPendingActivationsFailed = createAction('tvApps/REQUEST_OTT_ACTIVATION_ACCOUNT_LIST_FAILED');
export const resetTvApp = createAction('tvApps/RESET_TV_APP');

const started = { isLoading: true, hasError: false };
const done = { isLoading: false, hasError: false };
const failed = { isLoading: false, hasError: true };

export const tvApps = createReducer(initialState, (on) =>
  on
    // Nothing of one service holds for the next: least of all the page on which one of its apps is activated.
    .addCase(currentServiceSet, ({ pendingActivateAccountList }) => ({ ...initialState, pendingActivateAccountList }))
    .addCase(getTvAppListStarted, (state) => patch(state, { ...started, tvAppList: [] }))
    .addCase(getSoftBundlesSuccess, (state, { payload }) => patch(state, { ...done, tvAppSoftBundleList: payload }))
    .addCase(getTvAppDetailsStarted, (state) => patch(state, { details: {}, isLoading: true }))
    .addCase(getTvAppDetailsSuccess, (state, { payload }) => patch(state, { details: payload, isLoading: false }))
    .addCase(getTvAppDetailsFailed, (state) => patch(state, { details: {}, isLoading: false }))
    .addCase(getEntitlementsStarted, (state) => patch(state, { subscribeTvApps: [], isLoading: true }))
    .addCase(getEntitlementsSuccess, (state, { payload }) =>
      patch(state, { subscribeTvApps: payload, isLoading: false }),
    )
    .addCase(getEntitlementsFailed, (state) => patch(state, { subscribeTvApps: [], isLoading: false }))
    .addCase(orderRefNoSet, (state, { payload }) => patch(state, { order: { refNo: payload } }))
    .addCase(resetOrderRefNo, (state) => patch(state, { order: initialState.order }))
    .addCase(ottActivationStarted, (state) => patch(state, started))
    .addCase(ottActivationSuccess, (state, { payload }) => patch(state, { ...done, activatedOtt: payload }))
    .addCase(ottActivationFailed, (state) => patch(state, { ...failed, activatedOtt: null }))
    .addCase(getPendingActivationsSuccess, (state, { payload }) =>
      patch(state, { pendingActivateAccountList: payload }),
    )
    .addCase(getPendingActivationsFailed, (state) => patch(state, { pendingActivateAccountList: [] }))
    .addCase(resetTvApp, () => initialState)
    .addMatcher(isAnyOf(getTvAppListSuccess, tvAppListUpdated), (state, { payload }) =>
      patch(state, { ...done, tvAppList: payload }),
    )
    .addMatcher(isAnyOf(getTvAppListFailed, getSoftBundlesFailed), (state) => patch(state, failed)),
);
