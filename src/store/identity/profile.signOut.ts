import { logEvent } from '@/store/analytics/firebase.requests';
import { resetTutorialFlag } from '@/store/core/tutorial';
import { releaseGuards } from '@/store/guards';
import { beforeSignIn, loggedOut, loginDataSet, optOutNotification, signedOut } from '@/store/identity/profile';
import { forgetters, quietly } from '@/store/signInSteps';
import type { AppThunk } from '@/store/store';
import { userDataEmptied } from '@/store/userData';

/** Clears the profile and the messages alone. */
export const logoutData = (): AppThunk => (dispatch, getState) => {
  releaseGuards();
  dispatch(loggedOut(signedOut(getState().persist.profile)));
  dispatch(optOutNotification());
};

/**
 * For a token that the back end refused. Whoever holds the phone now may be somebody else: what the next sign-in would
 * empty goes at once.
 */
export const endSession = (): AppThunk => (dispatch) => {
  dispatch(logoutData());
  dispatch(userDataEmptied('signIn'));
};

const forgetOutside = (): AppThunk => (dispatch) => {
  for (const forget of forgetters) void quietly(() => dispatch(forget()));
};

/** The full sign-out. It does not navigate: every screen redraws as signed out. */
export const logoutDispatch =
  (isTutorialReset = false): AppThunk =>
  (dispatch) => {
    dispatch(forgetOutside());
    dispatch(logoutData());
    if (isTutorialReset) dispatch(resetTutorialFlag());
    dispatch(userDataEmptied('signOut'));
    logEvent('MP15');
  };

/** Removes what the last customer left, before the next one signs in. */
export const clearCacheBeforeLogin = (): AppThunk => (dispatch, getState) => {
  dispatch(forgetOutside());
  dispatch(loginDataSet(beforeSignIn(getState().persist.profile)));
  dispatch(optOutNotification());
  dispatch(userDataEmptied('signIn'));
};
