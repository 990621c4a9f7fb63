import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Failure } from '@/services/answers';
import type { QuickLink } from '@/services/api/profileApi';
import { patch } from '@/utils/patch';

export const getQuickLinksStarted = createAction('account/GET_QUICK_LINKS');
export const getQuickLinksSuccess = createAction<QuickLink[]>('account/GET_QUICK_LINKS_SUCCESS');
export const getQuickLinksFailed = createAction<Failure>('account/GET_QUICK_LINKS_FAILED');
export const getQuickLinksHomeStarted = createAction('account/GET_QUICK_LINKS_HOME');
export const getQuickLinksHomeSuccess = createAction<QuickLink[]>('account/GET_QUICK_LINKS_HOME_SUCCESS');
export const getQuickLinksHomeFailed = createAction<Failure>('account/GET_QUICK_LINKS_HOME_FAILED');
export const setQuickLinksStarted = createAction('account/SET_QUICK_LINKS');
export const setQuickLinksSuccess = createAction<QuickLink[]>('account/SET_QUICK_LINKS_SUCCESS');
export const setQuickLinksFailed = createAction<Failure>('account/SET_QUICK_LINKS_FAILED');

const initialState = {
  isLoading: false,
  hasError: false as false | Failure,
  list_of_link: ['Pay Bills', 'Notifications', 'Fixora', 'Pay For Anyone'].map((title): QuickLink => ({ title })),
};

/** The customer's shortcuts on Home, in their order. */
export const quickLinks = createReducer(initialState, (on) =>
  on
    .addCase(setQuickLinksSuccess, (state, { payload }) => patch(state, { list_of_link: payload, isLoading: false }))
    .addMatcher(isAnyOf(getQuickLinksSuccess, getQuickLinksHomeSuccess), (state, { payload }) =>
      patch(state, { list_of_link: payload, isLoading: false, hasError: false }),
    )
    .addMatcher(isAnyOf(getQuickLinksStarted, getQuickLinksHomeStarted, setQuickLinksStarted), (state) =>
      patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(isAnyOf(getQuickLinksFailed, getQuickLinksHomeFailed, setQuickLinksFailed), (state, { payload }) =>
      patch(state, { isLoading: false, hasError: payload }),
    ),
);
