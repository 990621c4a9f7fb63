import { tabs } from '@/platform/tabs';
import { forgetTold } from '@/platform/vendors/outsideServices';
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

const forgetOutside = (): AppThunk => (dispatch) => {
  for (const forget of forgetters) void quietly(() => dispatch(forget()));
};

/** For a token that the back end refused. Whoever holds the phone now may be somebody else: all goes as at a sign-out. */
export const endSession = (): AppThunk => (dispatch) => {
  forgetTold();
  dispatch(forgetOutside());
  dispatch(logoutData());
  dispatch(userDataEmptied('signOut'));
};

/** The customer leaves. A session that has only ended by itself may go on in another tab, with a newer token. */
const signOut = (): AppThunk => (dispatch) => {
  tabs.endOldSession();
  dispatch(endSession());
};

/** The full sign-out. It does not navigate: every screen redraws as signed out. */
export const logoutDispatch =
  (isTutorialReset = false): AppThunk =>
  (dispatch) => {
    dispatch(signOut());
    if (isTutorialReset) dispatch(resetTutorialFlag());
    logEvent('MP15');
  };

/** For a session that is no choice of its customer: she signs in again as what she was, a person or a business. */
export const keepingAccountType =
  (end: AppThunk): AppThunk =>
  (dispatch, getState) => {
    const { userType, accountMode } = getState().persist.profile;
    dispatch(end);
    dispatch(loginDataSet({ userType, accountMode }));
  };

/** Removes what the last customer left, before the next one signs in. Only a guest's choices pass. */
export const clearCacheBeforeLogin = (): AppThunk => (dispatch, getState) => {
  if (getState().persist.profile.token) dispatch(signOut());
  dispatch(forgetOutside());
  dispatch(loginDataSet(beforeSignIn(getState().persist.profile)));
  dispatch(optOutNotification());
  dispatch(userDataEmptied('signIn'));
};
