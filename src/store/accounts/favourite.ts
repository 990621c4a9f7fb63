import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Failure } from '@/services/answers';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { patch } from '@/utils/patch';

interface Favourite {
  /** The billing account number. */
  accountNumber: string | null;
  /** When it was loaded or chosen: "07 Mar 2024, 3:05 pm". */
  fetchTime: string;
}

export const getFavouriteHomeStarted = createAction('account/GET_FAVOURITE_ACCOUNT_HOME');
export const getFavouriteHomeSuccess = createAction<Favourite>('account/GET_FAVOURITE_ACCOUNT_HOME_SUCCESS');
export const getFavouriteHomeFailed = createAction<Failure>('account/GET_FAVOURITE_ACCOUNT_HOME_FAILED');
export const getFavouritesStarted = createAction('account/GET_FAVOURITE_ACCOUNT_V2');
export const getFavouritesSuccess = createAction<FavouriteAccountEntry[]>('account/GET_FAVOURITE_ACCOUNT_V2_SUCCESS');
export const getFavouritesFailed = createAction<Failure>('account/GET_FAVOURITE_ACCOUNT_FAILED');
export const setFavouriteStarted = createAction('account/SET_FAVOURITE_ACCOUNT');
export const setFavouriteSuccess = createAction<Favourite & { accountName: string }>(
  'account/SET_FAVOURITE_ACCOUNT_SUCCESS',
);
export const setFavouriteFailed = createAction<Failure>('account/SET_FAVOURITE_ACCOUNT_FAILED');
export const resetFavouriteAccount = createAction('account/RESET_FAVOURITE_ACCOUNT');

const initialState = {
  isLoading: false,
  hasError: false as false | Failure,
  accountName: null as string | null,
  accountNumber: null as string | null,
  list_of_account: null as FavouriteAccountEntry[] | null,
  fetchTime: null as string | null,
};

/** The account that the customer pinned to Home. */
export const favourite = createReducer(initialState, (on) =>
  on
    .addCase(getFavouriteHomeSuccess, (state, { payload }) =>
      patch(state, { ...payload, isLoading: false, hasError: false }),
    )
    .addCase(getFavouritesSuccess, (state, { payload }) =>
      patch(state, { list_of_account: payload, isLoading: false, hasError: false }),
    )
    .addCase(setFavouriteSuccess, (state, { payload }) => patch(state, { ...payload, isLoading: false }))
    .addCase(resetFavouriteAccount, () => initialState)
    .addMatcher(isAnyOf(getFavouriteHomeStarted, getFavouritesStarted, setFavouriteStarted), (state) =>
      patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(isAnyOf(getFavouriteHomeFailed, getFavouritesFailed, setFavouriteFailed), (state, { payload }) =>
      patch(state, { isLoading: false, hasError: payload }),
    ),
);
