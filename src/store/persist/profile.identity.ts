import { environment } from '@/config/api';
import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { type BackEndSession, profileApi } from '@/services/api/profileApi';
import { appAuth } from '@/services/appAuth';
import type { IdentityUserInfo } from '@/services/identityClaims';
import { cardOf, organisationIdType } from '@/services/identityClaims';
import { closeDialogDispatch } from '@/store/app.dispatchers';
import { dialogBoxList } from '@/store/dialogBoxList';
import { inAppBrowserService } from '@/store/inAppBrowserService';
import {
  type Identity,
  idUpdated,
  idUpdateFailed,
  profileSwitched,
  type UserType,
  userProfileUpdated,
  switchUserType,
  validationFailed,
} from '@/store/persist/profile';
import { backEndSession, followServiceStatus } from '@/store/persist/profile.backEnd';
import { checkAccessTokenV2 } from '@/store/persist/profile.token';
import { request } from '@/store/request';
import { showAlert } from '@/store/showAlert';
import { afterTypeSwitch } from '@/store/signInSteps';
import type { AppThunk } from '@/store/store';
import { withBusy } from '@/store/withBusy';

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
    await dispatch(updateProfileDispatch(userType));
    dispatch(switchUserType(userType));
    closeDialogDispatch();
  };

const askForBusinessNumber = (): AppThunk => (dispatch) =>
  dialogBoxList('UPDATE_IC', () => void dispatch(openIdaasDashboardFromProfilev2('business')), {
    messageBody: '(Business Registration Number)',
  });

/** The provider's document on the signed-in customer, read with a token that is still good. */
const readUserInfo = (): AppThunk<Promise<IdentityUserInfo | undefined>> => async (dispatch) => {
  const token = await dispatch(checkAccessTokenV2()).catch(() => undefined);
  return token ? appAuth.getUserInfoWithToken(token) : undefined;
};

/** The provider's answer for a customer who is just registering. */
const REGISTRATION_OPEN = 40009;

/** A business sign-in without a registration number: asks for it. */
export const updateIdDispatchSwitchAccount =
  (userType: UserType): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const claims = await withBusy(() => dispatch(readUserInfo()));
    if (claims?.code === REGISTRATION_OPEN) return;
    if (!claims?.sub) {
      dispatch(idUpdateFailed());
      return;
    }
    if (claims.organisation_reg_number) return;
    dispatch(askForBusinessNumber());
    dispatch(
      idUpdated({
        idType: organisationIdType(claims),
        idValue: claims.organisation_reg_number,
        userType,
        nickname: claims.nickname ?? null,
        name: claims.name ?? null,
        idaasData: claims,
      }),
    );
  };

/** The ID after a visit to the dashboard. Unlike at sign-in a passport comes before an identity card. */
function refreshedIdentity(claims: IdentityUserInfo, userType: UserType): Pick<Identity, 'idType' | 'idValue'> {
  if (userType === 'business') return { idType: organisationIdType(claims), idValue: claims.organisation_reg_number };
  if (claims.passport_number) return { idType: 'Passport', idValue: claims.passport_number };
  return claims.national_id_type ? cardOf(claims) : { idType: null, idValue: null };
}

type Session = () => Promise<BackEndSession>;

const updateBackEndProfile = {
  send: async (session: Session) => profileApi.requestUpdateProfile(await session()),
  test: ({ Data }: { Data?: unknown }) => Boolean(Data),
};

const refreshBackEnd = request({ ...updateBackEndProfile, failed: validationFailed });

/** Tells the back end of a changed ID; what follows is the same as at sign-in. */
export const setIdUpdated = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  const isBusiness = before.persist.profile.userType === 'business';
  const outcome = await dispatch(refreshBackEnd(() => dispatch(backEndSession(isBusiness, 900))));
  if (outcome.ok) await dispatch(followServiceStatus(outcome.answer.Data.ServiceStatus, before));
};

/** Reads the identity afresh after the customer may have changed it. */
export const updateProfileDispatch =
  (userType: UserType): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const claims = await dispatch(readUserInfo());
    if (!claims?.sub) {
      showAlert('Failed to get user info', 'The identity provider gave no answer. Please try again.');
      return;
    }
    dispatch(userProfileUpdated({ id: claims.sub, pictureUri: claims.picture ?? null }));
    const { name = null, nickname = null } = claims;
    dispatch(idUpdated({ ...refreshedIdentity(claims, userType), userType, name, nickname, idaasData: claims }));
    // The scope of this request is the user type that has just been stored.
    void dispatch(setIdUpdated());
  };

const switchBackEnd = request({ ...updateBackEndProfile, failed: () => profileSwitched(), isBusy: true });

/** Uses the app as a personal or as a business customer from now on. */
export const switchProfileDispatch =
  (accountMode: 'CONSUMER' | 'BUSINESS'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token, userType: oldType, idaasData } = getState().persist.profile;
    const isBusiness = accountMode === 'BUSINESS';
    const userType = isBusiness ? 'business' : 'personal';
    dispatch(profileSwitched());
    dispatch(switchUserType(userType));
    if (isBusiness && !idaasData?.organisation_reg_number) {
      dispatch(askForBusinessNumber());
      return;
    }

    const outcome = await dispatch(switchBackEnd(() => dispatch(backEndSession(isBusiness, 900))));
    if (outcome.ok) {
      const { IdType: idType, IdValue: idValue, ServiceStatus } = outcome.answer.Data;
      dispatch(profileSwitched({ userType, idType, idValue, isValidated: ServiceStatus === 'VERIFIED', accountMode }));
      for (const load of afterTypeSwitch) void dispatch(load());
    } else if (token) {
      // Colours and scope must not say "business" over personal accounts.
      dispatch(switchUserType(oldType));
      dialogBoxList('GENERIC_ERROR_DIALOG');
    }
  };
