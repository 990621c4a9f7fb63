import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Failure } from '@/services/answers';
import type { BroadbandUsage } from '@/services/api/internetUsageApi';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { patch } from '@/utils/patch';

export const setInternetAccount = createAction<FavouriteAccountEntry>('internetUsage/SET_INTERNET_ACCOUNT');
export const setFilteredAccountList = createAction<FavouriteAccountEntry[]>('internetUsage/SET_FILTERED_ACCOUNT_LIST');
export const setNoAccountFound = createAction<boolean>('internetUsage/NO_ACCOUNT_FOUND');
export const getInternetUsageStarted = createAction('internetUsage/GET_INTERNET_USAGE');
export const getInternetUsageSuccess = createAction<BroadbandUsage>('internetUsage/GET_INTERNET_USAGE_SUCCESS');
export const getInternetUsageFailed = createAction<Failure>('internetUsage/GET_INTERNET_USAGE_FAILED');
export const getFavouritesStarted = createAction('internetUsage/GET_FAVOURITE_ACCOUNT_V2');
export const getFavouritesSuccess = createAction<FavouriteAccountEntry[]>(
  'internetUsage/GET_FAVOURITE_ACCOUNT_V2_SUCCESS',
);
export const getFavouritesFailed = createAction<Failure>('internetUsage/GET_FAVOURITE_ACCOUNT_V2_FAILED');
export const resetInternetUsage = createAction('internetUsage/RESET_INTERNET_USAGE');

const initialState = {
  /** The broadband service that is shown. */
  internetAccount: {} as Partial<FavouriteAccountEntry>,
  noAccountFound: false,
  isLoading: false,
  usageError: null as Failure | null,
  favAccountError: null as Failure | null,
  list_internet_usage: null as BroadbandUsage | null,
  list_of_account: [] as FavouriteAccountEntry[],
  /** The customer's own broadband services. */
  filtered_account_list: [] as FavouriteAccountEntry[],
};

/** What the customer's home broadband was used for. */
export const internetUsage = createReducer(initialState, (on) =>
  on
    .addCase(setInternetAccount, (state, { payload }) => patch(state, { internetAccount: payload }))
    .addCase(setFilteredAccountList, (state, { payload }) => patch(state, { filtered_account_list: payload }))
    .addCase(setNoAccountFound, (state, { payload }) => patch(state, { noAccountFound: payload }))
    .addCase(getInternetUsageStarted, (state) => patch(state, { isLoading: true, usageError: null }))
    .addCase(getInternetUsageSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, list_internet_usage: payload }),
    )
    .addCase(getInternetUsageFailed, (state, { payload }) => patch(state, { isLoading: false, usageError: payload }))
    .addCase(getFavouritesStarted, (state) => patch(state, { isLoading: true, favAccountError: null }))
    .addCase(getFavouritesSuccess, (state, { payload }) => patch(state, { isLoading: false, list_of_account: payload }))
    .addCase(getFavouritesFailed, (state, { payload }) =>
      patch(state, { isLoading: false, favAccountError: payload, noAccountFound: true }),
    )
    .addCase(resetInternetUsage, () => initialState),
);
