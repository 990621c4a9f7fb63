import { tabs } from '@/platform/tabs';
import { continueAt, paramsOf } from '@/routes/navigate';
import type { RouteName } from '@/routes/params';
import type { Answer } from '@/services/answers';
import { profileApi } from '@/services/api/profileApi';
import { type Authorisation, appAuth } from '@/services/appAuth';
import { type IdentityUserInfo, signInIdentity } from '@/services/identityClaims';
import { logEvent, setFirebaseUserId } from '@/store/analytics/firebase.requests';
import {
  convertFailed,
  convertStarted,
  convertSucceeded,
  loginFailed,
  loginStarted,
  loginSucceeded,
  type UserProfile,
  type UserType,
  userTypeSelected,
  validationAnswered,
} from '@/store/identity/profile';
import { loginSB } from '@/store/identity/profile.backEnd';
import { updateIdDispatchSwitchAccount } from '@/store/identity/profile.identity';
import { openChatbot } from '@/store/identity/profile.links';
import { clearCacheBeforeLogin } from '@/store/identity/profile.signOut';
import { isStillFor, request } from '@/store/request';
import { afterIdentity, quietly } from '@/store/signInSteps';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { toExpiryText } from '@/utils/dates';

export const signedInUser = (
  claims: IdentityUserInfo,
  tokens: Authorisation,
  userType: UserType,
): Partial<UserProfile> => ({
  id: claims.sub ?? null,
  token: tokens.accessToken,
  refreshToken: tokens.refreshToken,
  accessTokenExpirationDate: toExpiryText(tokens.accessTokenExpirationDate),
  tokenSince: tokens.tokenSince,
  name: claims.name ?? null,
  phone: claims.phone ?? null,
  email: claims.email ?? null,
  nickname: claims.nickname ?? null,
  pictureUri: claims.picture ?? null,
  ...signInIdentity(claims, userType),
  userType,
  idaasData: claims,
});

type Destination = RouteName | 'external' | '';

interface Goal {
  userType: UserType;
  /** Where the sign-in ends: on the screen of this route, in the chat, or where it began. */
  route: Destination;
  /** What that screen was opened with, in case that it has to be opened anew. */
  params?: object;
}

type Authorise = () => Promise<Authorisation | undefined>;

/**
 * The identity provider's half of a sign-in. Gives the state with the new customer in it, or nothing, and stores nothing,
 * when they change their mind or it fails.
 */
const authLogin =
  (userType: UserType, authorise: Authorise): AppThunk<Promise<RootState | undefined>> =>
  async (dispatch, getState) => {
    dispatch(loginStarted());
    const tokens = await withBusy(authorise).catch(() => null);
    if (tokens === undefined) return undefined;
    const claims = tokens && (await appAuth.getUserInfoWithToken(tokens.accessToken));
    if (!tokens || !claims?.sub) {
      dialogBoxList(getState().network.isConnected ? 'GENERIC_ERROR_DIALOG' : 'NO_INTERNET_CONNECTION');
      return undefined;
    }

    const user = signedInUser(claims, tokens, userType);
    tabs.endOldSession();
    dispatch(loginSucceeded(user));
    const signedIn = getState();
    await setFirebaseUserId(claims.sub);
    logEvent('MP15');
    for (const tell of afterIdentity) await quietly(() => dispatch(tell(user)));
    return signedIn;
  };

const signIn =
  ({ userType, route, params }: Goal, authorise: Authorise): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const signedIn = await dispatch(authLogin(userType, authorise));
    if (!signedIn) {
      dispatch(loginFailed());
      return;
    }
    // Each half may take long enough for the customer to sign out again.
    const isHere = () => isStillFor(signedIn, getState());
    if (!isHere()) return;
    if (userType === 'business' && !signedIn.persist.profile.idaasData?.organisation_reg_number) {
      await dispatch(updateIdDispatchSwitchAccount(userType));
      if (isHere()) dispatch(validationAnswered());
    } else {
      await dispatch(loginSB());
    }
    if (!isHere()) return;
    if (route === 'external') await openChatbot();
    else if (route) continueAt(route, params);
  };

/** One whole sign-in. It ends while the provider's page is still open. */
const begin =
  (goal: Goal, authorise: Authorise): AppThunk =>
  (dispatch, getState) => {
    if (getState().app.login.isLoading) return;
    dispatch(clearCacheBeforeLogin());
    void dispatch(signIn(goal, authorise));
    dispatch(userTypeSelected());
  };

/** What every sign-in button calls. */
export function loginAction(route: Destination, userType: UserType): AppThunk {
  const goal = { userType, route, params: paramsOf(route) };
  return begin(goal, () => appAuth.authorize(goal));
}

/** Goes on with a sign-in whose answer has found nobody waiting. Any other answer does nothing. */
export const resumeSignIn =
  (answer: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const found = await appAuth.resume(answer);
    if (found && !getState().persist.profile.token) dispatch(begin(found.goal as Goal, found.authorize));
  };

export const conversion = {
  send: () => profileApi.convertIDAASTOJWT(),
  test: ({ status, response }: Answer<{ token: string }>) => status?.type === 'OK' && Boolean(response?.token),
  done: ({ response }: Answer<{ token: string }>) => convertSucceeded(response),
};

/** Opens the mobile order journey with a token of its own. */
export const convertIDAASTOJWT = request({
  ...conversion,
  start: convertStarted,
  failed: convertFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
});
