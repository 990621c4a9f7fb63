import { environment } from '@/config/backEnd/api';
import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { profileApi } from '@/services/api/profileApi';
import { appAuth } from '@/services/appAuth';
import { type IdentityUserInfo, identityNumbers, refreshedIdentity } from '@/services/identityClaims';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import {
  idUpdated,
  idUpdateFailed,
  profileSwitched,
  switchUserType,
  type UserType,
  userProfileUpdated,
  validationFailed,
} from '@/store/identity/profile';
import { backEndSession, followServiceStatus } from '@/store/identity/profile.backEnd';
import { checkAccessTokenV2 } from '@/store/identity/profile.token';
import { request } from '@/store/request';
import { followIdentityChange } from '@/store/signInSteps';
import type { AppThunk, RootState } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { showAlert } from '@/store/ui/showAlert';
import { withBusy } from '@/store/ui/withBusy';
import { userDataEmptied } from '@/store/userData';

/** How the provider's dashboard hands the customer back to this app. */
const source = appMetrics.isIos
  ? 'dodirad'
  : encodeURIComponent(
      `intent://open/#Intent;scheme=myzelvo;package=zo.ravivez;S.browser_fallback_url='${settings.website}';end`,
    );

/** The provider's dashboard, where customers add or change their ID; the app then reads what is new. */
export const openIdaasDashboardFromProfilev2 =
  (userType: UserType): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await inAppBrowserService.openWithAuth(`${environment.dashboardUrl}?source=${source}`, 'dodirad://');
    // What asked for the number is answered. Closed any later, this would take the alert of a failed refresh with it.
    closeDialogDispatch();
    await dispatch(updateProfileDispatch(userType));
  };

const askForBusinessNumber = (): AppThunk => (dispatch) =>
  dialogBoxList('UPDATE_IC', () => void dispatch(openIdaasDashboardFromProfilev2('business')), {
    messageBody: '(Business Registration Number)',
  });

/** The provider's document on the signed-in customer, or its error answer; nothing when there is neither. */
export const getUserInfo = (): AppThunk<Promise<IdentityUserInfo | undefined>> => async (dispatch) => {
  const token = await dispatch(checkAccessTokenV2()).catch(() => undefined);
  return token ? appAuth.getUserInfoWithToken(token) : undefined;
};

/** An error answer describes nobody, and a late one may describe a customer who has left. */
const isOf = (claims: IdentityUserInfo | undefined, { persist }: RootState): claims is IdentityUserInfo =>
  claims?.sub !== undefined && claims.sub === persist.profile.id;

const namesOf = ({ name, nickname }: IdentityUserInfo) => ({ name: name ?? null, nickname: nickname ?? null });

/** The provider's answer for a customer who is just registering. */
const REGISTRATION_OPEN = 40009;

/** A business sign-in without a registration number: asks for it. */
export const updateIdDispatchSwitchAccount =
  (userType: UserType): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const claims = await withBusy(() => dispatch(getUserInfo()));
    if (claims?.code === REGISTRATION_OPEN) return;
    if (!isOf(claims, getState())) {
      dispatch(idUpdateFailed());
      return;
    }
    if (claims.organisation_reg_number) return;
    dispatch(askForBusinessNumber());
    dispatch(idUpdated({ ...refreshedIdentity(claims, 'business'), ...namesOf(claims), userType, idaasData: claims }));
  };

const updateBackEndProfile = {
  send: async () => profileApi.requestUpdateProfile(await backEndSession(900)),
  test: ({ Data }: { Data?: unknown }) => Boolean(Data),
};

const refreshBackEnd = request({ ...updateBackEndProfile, failed: validationFailed });

/** Tells the back end of a changed ID; what follows is the same as at sign-in. */
const setIdUpdated = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  const outcome = await dispatch(refreshBackEnd());
  if (outcome.ok) await dispatch(followServiceStatus(outcome.answer.Data.ServiceStatus, before));
};

/** Reads the identity afresh after the customer may have changed it. */
const updateProfileDispatch =
  (wanted: UserType): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const claims = await dispatch(getUserInfo());
    if (!isOf(claims, getState())) {
      showAlert('Failed to get user info', 'The identity provider gave no answer. Please try again.');
      return;
    }
    const before = getState().persist.profile;
    // Whoever has registered nothing for the other type goes on as what they were.
    const userType = identityNumbers[wanted].some((number) => claims[number]) ? wanted : before.userType;
    const identity = refreshedIdentity(claims, userType);
    dispatch(userProfileUpdated({ id: claims.sub ?? null, pictureUri: claims.picture ?? null }));
    dispatch(idUpdated({ ...identity, ...namesOf(claims), userType, idaasData: claims }));
    if (userType !== before.userType || identity.idValue !== before.idValue) {
      // The accounts of the old identity are not the new one's, also when that has none.
      dispatch(userDataEmptied('identityChange'));
      void dispatch(getFavouriteAccountHomev2());
    }
    // The scope of this request is the user type that has just been stored.
    void dispatch(setIdUpdated());
  };

const switchBackEnd = request({ ...updateBackEndProfile, failed: () => profileSwitched(), isBusy: true });

/** Uses the app as a personal or as a business customer from now on. */
export const switchProfileDispatch =
  (accountMode: 'CONSUMER' | 'BUSINESS'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id, userType: oldType, idaasData } = getState().persist.profile;
    const userType = accountMode === 'BUSINESS' ? 'business' : 'personal';
    if (id && userType === 'business' && !idaasData?.organisation_reg_number) {
      dispatch(askForBusinessNumber());
      return;
    }
    dispatch(profileSwitched());
    dispatch(switchUserType(userType));
    // Guests have only chosen as what they will sign in.
    if (!id) return;

    const outcome = await dispatch(switchBackEnd());
    if (outcome.ok) {
      const { IdType: idType, IdValue: idValue, ServiceStatus } = outcome.answer.Data;
      const isValidated = ServiceStatus === 'VERIFIED';
      const isCustomer = ServiceStatus !== 'NO';
      dispatch(profileSwitched({ userType, idType, idValue, isValidated, isCustomer, accountMode }));
      dispatch(followIdentityChange());
    } else if ([id, null].includes(getState().persist.profile.id)) {
      // Colours and scope must not say "business" over personal accounts, nor at the next sign-in if the session has ended.
      dispatch(switchUserType(oldType));
      if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    }
  };
