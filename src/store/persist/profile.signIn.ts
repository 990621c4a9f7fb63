import { navigate, type RouteName } from '@/navigation/routes';
import { profileApi } from '@/services/api/profileApi';
import { type Authorisation, appAuth } from '@/services/appAuth';
import type { IdentityUserInfo } from '@/services/identityClaims';
import { signInIdentity } from '@/services/identityClaims';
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
} from '@/store/persist/profile';
import { loginSB } from '@/store/persist/profile.backEnd';
import { updateIdDispatchSwitchAccount } from '@/store/persist/profile.identity';
import { openChatbot } from '@/store/persist/profile.links';
import { clearCacheBeforeLogin } from '@/store/persist/profile.signOut';
import { request } from '@/store/request';
import { afterIdentity } from '@/store/signInSteps';
import type { AppThunk } from '@/store/store';
import { withBusy } from '@/store/withBusy';
import { toExpiryText } from '@/utils/dates';

const signedInUser = (claims: IdentityUserInfo, tokens: Authorisation, userType: UserType): Partial<UserProfile> => ({
  id: claims.sub ?? null,
  token: tokens.accessToken,
  refreshToken: tokens.refreshToken,
  accessTokenExpirationDate: toExpiryText(tokens.accessTokenExpirationDate),
  name: claims.name ?? null,
  phone: claims.phone ?? null,
  email: claims.email ?? null,
  nickname: claims.nickname ?? null,
  pictureUri: claims.picture ?? null,
  ...signInIdentity(claims, userType),
  userType,
  idaasData: claims,
});

/** The identity provider's half of a sign-in. Stores nothing when the customer cancels or nothing is known of them. */
const authLogin =
  (userType: UserType): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(loginStarted());
    const tokens = await withBusy(appAuth.authorize);
    const claims = tokens && (await appAuth.getUserInfoWithToken(tokens.accessToken));
    if (!tokens || !claims?.sub) return;

    const user = signedInUser(claims, tokens, userType);
    dispatch(loginSucceeded(user));
    await setFirebaseUserId(claims.sub);
    logEvent('MP15');
    for (const tell of afterIdentity) await dispatch(tell(user));
  };

/** One whole sign-in, which ends on the screen of the given route, in the chat, or where it began. */
const signIn =
  (route: RouteName | 'external' | '', userType: UserType): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(authLogin(userType));
    const { token, idaasData } = getState().persist.profile;
    if (!token) {
      dispatch(loginFailed());
      return;
    }
    if (userType === 'business' && !idaasData?.organisation_reg_number) {
      await dispatch(updateIdDispatchSwitchAccount(userType));
      dispatch(validationAnswered());
    } else {
      await dispatch(loginSB());
    }
    if (route === 'external') await openChatbot();
    else if (route) navigate(route as 'Home');
  };

/** What every sign-in button calls. It ends while the provider's page is still open. */
export const loginAction =
  (route: RouteName | 'external' | '', userType: UserType): AppThunk =>
  (dispatch, getState) => {
    if (getState().app.login.isLoading) return;
    dispatch(clearCacheBeforeLogin());
    void dispatch(signIn(route, userType));
    dispatch(userTypeSelected());
  };

/** Renews the token of the mobile order journey. */
export const convertIDAASTOJWT = request({
  start: convertStarted,
  send: () => profileApi.convertIDAASTOJWT(),
  test: ({ status }) => status?.type === 'OK',
  done: ({ response }) => convertSucceeded(response),
  failed: convertFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
});
