import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import { patch } from '@/utils/patch';

/** An add-on that a line may buy. */
export interface TopupOffer {
  AcctResCode: string;
  PlanName: string;
  PlanDescription: string;
  PlanPrice: number;
  PlanCategory: string;
  OfferingId: string;
  PlanPriceDescription: string;
}

export type TopupLists = Record<'data' | 'voiceSms', TopupOffer[]>;

const initialState = {
  /** The offers are loading, or one of them is being bought. */
  isLoading: true,
  list_of_topups: {} as Partial<TopupLists>,
  hasError: false,
};

export const getTopupDetailsStarted = createAction('topup/GET_TOPUP_DETAILS');
export const getTopupDetailsSuccess = createAction<TopupLists>('topup/GET_TOPUP_DETAILS_SUCCESS');
export const getTopupDetailsFailed = createAction('topup/GET_TOPUP_DETAILS_FAILED');
export const buyTopupStarted = createAction('topup/REQUEST_BUY_TOPUP');
export const buyTopupSuccess = createAction('topup/REQUEST_BUY_TOPUP_SUCCESS');
export const buyTopupApiFailed = createAction('topup/REQUEST_BUY_TOPUP_API_FAILED');
export const buyTopupAppFailed = createAction('topup/REQUEST_BUY_TOPUP_APP_FAILED');
export const buyTopupBackendFailed = createAction('topup/REQUEST_BUY_TOPUP_BACKEND_FAILED');
export const resetTopupDetailsState = createAction('topup/RESET_TOPUP_DETAILS_STATE');

export const topupProducts = createReducer(initialState, (on) =>
  on
    .addCase(getTopupDetailsSuccess, (_, { payload }) => ({
      isLoading: false,
      hasError: false,
      list_of_topups: payload,
    }))
    .addCase(getTopupDetailsFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addCase(buyTopupStarted, (state) => patch(state, { isLoading: true }))
    .addMatcher(isAnyOf(buyTopupSuccess, buyTopupApiFailed, buyTopupAppFailed, buyTopupBackendFailed), (state) =>
      patch(state, { isLoading: false }),
    )
    .addMatcher(isAnyOf(getTopupDetailsStarted, resetTopupDetailsState), () => initialState),
);
