/*
 * Keeps the progress and results of verifying, linking and removing accounts that belong to
 * somebody else. Success cases store their payload, and matchers then set the loading flag and the
 * error for whole groups of actions. Redux Toolkit runs a matching case first and the matchers
 * after it, so one verifySuccess both stores the details and ends the loading. The three
 * operations share a single isLoading and error, so each started action needs an ended or failed
 * one to follow, or the flag stays true.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { AccountSettingsResponse, VerifiedAccount } from '@/services/types/accountChanges';
import { patch } from '@/utils/patch';

interface NonOwnerAccountState {
  /** An account is being verified, linked or removed. */
  isLoading: boolean;
  /** Why the last of these failed. */
  error: false | string;
  nonOwnerAccountAddInitial: object;
  /** What the back end found under the number that the customer gave. */
  nonOwnerAccountVerification: Partial<VerifiedAccount>;
  /**
   * Absent until an add succeeds. Success here means an answer with content, so an Action of
   * 'REJECTED' or 'LIMIT' is stored too.
   */
  nonOwnerAccountAdd?: AccountSettingsResponse;
  nonOwnerAccountManage: object;
  nonOwnerAccountRemove: Partial<AccountSettingsResponse>;
}

const initialState: NonOwnerAccountState = {
  isLoading: false,
  error: false,
  nonOwnerAccountAddInitial: {},
  nonOwnerAccountVerification: {},
  nonOwnerAccountManage: {},
  nonOwnerAccountRemove: {},
};

export const verifyStarted = createAction('account/GET_NON_OWNER_ACCOUNT_VERIFY');
export const verifySuccess = createAction<VerifiedAccount>('account/GET_NON_OWNER_ACCOUNT_VERIFY_SUCCESS');
export const verifyFailed = createAction<string>('account/GET_NON_OWNER_ACCOUNT_VERIFY_FAILED');
export const verifyTibcoFailed = createAction<string>('account/GET_NON_OWNER_ACCOUNT_VERIFY_TIBCO_FAILED');
/**
 * Counts as ended and not as failed: its text is not stored and error becomes false.
 */
export const verifyInvalid = createAction<string>('account/GET_NON_OWNER_ACCOUNT_VERIFY_INVALID');
/**
 * Clears the flag and the error but leaves the last verified details in place.
 */
export const resetError = createAction('account/GET_NON_OWNER_ACCOUNT_VERIFY_RESET_ERROR');
export const addStarted = createAction('account/REQUEST_NON_OWNER_ACCOUNT_ADD');
export const addSuccess = createAction<AccountSettingsResponse>('account/REQUEST_NON_OWNER_ACCOUNT_ADD_SUCCESS');
export const addFailed = createAction<string>('account/REQUEST_NON_OWNER_ACCOUNT_ADD_FAILED');
export const addTibcoFailed = createAction<string>('account/REQUEST_NON_OWNER_ACCOUNT_ADD_TIBCO_FAILED');
/**
 * Dispatched without addStarted, when the account is already in the list; it still clears the
 * error of an earlier attempt.
 */
export const addExist = createAction('account/REQUEST_NON_OWNER_ACCOUNT_ADD_EXIST');
export const removeStarted = createAction('account/REQUEST_NON_OWNER_ACCOUNT_REMOVE');
/** Names the link that is no more. */
export const removeSuccess = createAction<AccountSettingsResponse & { v_id?: string }>(
  'account/REQUEST_NON_OWNER_ACCOUNT_REMOVE_SUCCESS',
);
export const removeFailed = createAction<string>('account/REQUEST_NON_OWNER_ACCOUNT_REMOVE_FAILED');
export const removeTibcoFailed = createAction<string>('account/REQUEST_NON_OWNER_ACCOUNT_REMOVE_TIBCO_FAILED');
// A new nickname changes nothing here: it comes with the account list.
export const editStarted = createAction('account/REQUEST_NON_OWNER_ACCOUNT_EDIT');
export const editSuccess = createAction<AccountSettingsResponse>('account/REQUEST_NON_OWNER_ACCOUNT_EDIT_SUCCESS');
export const editFailed = createAction<string>('account/REQUEST_NON_OWNER_ACCOUNT_EDIT_FAILED');
export const editTibcoFailed = createAction<string>('account/REQUEST_NON_OWNER_ACCOUNT_EDIT_TIBCO_FAILED');

/**
 * Leaves error untouched, so an earlier message stays until the new attempt ends or fails.
 */
const started = isAnyOf(verifyStarted, addStarted, removeStarted);
const ended = isAnyOf(verifySuccess, verifyInvalid, resetError, addSuccess, addExist, removeSuccess);
/**
 * Each of these carries a string, which is what lets the matcher copy payload into error; an
 * action with another payload does not belong in this group.
 */
const failed = isAnyOf(verifyFailed, verifyTibcoFailed, addFailed, addTibcoFailed, removeFailed, removeTibcoFailed);

/** Accounts that belong to somebody else, linked to the customer's profile. */
export const nonOwnerAccount = createReducer(initialState, (on) =>
  on
    .addCase(verifySuccess, (state, { payload }) => patch(state, { nonOwnerAccountVerification: payload }))
    .addCase(addSuccess, (state, { payload }) => patch(state, { nonOwnerAccountAdd: payload }))
    .addCase(removeSuccess, (state, { payload }) => patch(state, { nonOwnerAccountRemove: payload }))
    .addMatcher(started, (state) => patch(state, { isLoading: true }))
    .addMatcher(ended, (state) => patch(state, { isLoading: false, error: false }))
    .addMatcher(failed, (state, { payload }) => patch(state, { isLoading: false, error: payload })),
);
