import { environment } from '@/config/backEnd/api';
import { appMetrics } from '@/platform/appMetrics';
import { monitoring } from '@/platform/vendors/monitoring';
import { askToSignInAgain } from '@/routes/navigate';
import { isSameIdentity } from '@/services/identityClaims';
import { isCacheValid } from '@/store/accounts/cacheState.requests';
import { getAccountMainV3v3, renewAccountList } from '@/store/accounts/details.requests';
import { moeSetAttributesForAccountList } from '@/store/accounts/engagementAccounts';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import { setFirebaseUserId, trackingAllowed } from '@/store/analytics/firebase.requests';
import { trackingPermission } from '@/store/analytics/trackingPermission';
import { setActiveScreen } from '@/store/core/nav.requests';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { getVersionCheck } from '@/store/core/version.requests';
import { getPendingOttActivationAccountList } from '@/store/entertainment/tvApps.requests';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { getPromoV2 } from '@/store/home/promotions.requests';
import { getQuickLinksHome } from '@/store/home/quickLinks.requests';
import { forceLogout } from '@/store/identity/forceAction.requests';
import { getUserInfo } from '@/store/identity/profile.identity';
import { inAppCampaignService } from '@/store/messages/inAppCampaigns';
import { pushNotificationService } from '@/store/messages/pushNotificationService';
import { getFunZelvoContent } from '@/store/offers/campaign.requests';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { tellOfLostOrder } from '@/store/payments/finishPayment';
import { isStillFor } from '@/store/request';
import { knowMembership } from '@/store/rewards/membership.requests';
import { getMembershipAndReport } from '@/store/rewards/personalizedrewards.requests';
import type { AppThunk } from '@/store/store';
import { tnpsEligibility } from '@/store/support/ticket.requests';
import { checkMaintenance } from '@/store/ui/app.dispatchers';
import { NO_AMOUNT_YET } from '@/utils/price';

/** The one release whose sessions do not outlive it: its customers sign in once more. */
const RELEASE_TO_LEAVE = '4.22.1';

const checkVersion = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { forceLogoutFlag } = getState().persist.forceAction;
  await dispatch(getVersionCheck());
  if (!forceLogoutFlag && appMetrics.versionNoBuild === RELEASE_TO_LEAVE) dispatch(forceLogout(true));
};

/** Loads the accounts of a customer when those of the last time are old, or still wait for their bills. */
const renewAccounts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { list_of_accounts: accounts } = getState().persist.cacheState.accounts;
  const isComplete = accounts.every((entry) => entry.latestDueUnbilledUsage.OutstandingAmount !== NO_AMOUNT_YET);
  if (!isComplete || !isCacheValid('account_list')) {
    // A message may remind of a bill that has been paid since.
    void dispatch(getHomeGreetings());
    await dispatch(renewAccountList());
  }
  dispatch(moeSetAttributesForAccountList());
  await dispatch(getPendingOttActivationAccountList());
};

/** What begins with the app. Home shows what it remembers meanwhile, and asks for nothing that it knows well enough. */
export const startHome = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { profile, cacheState } = state.persist;
  checkMaintenance();
  setActiveScreen('HomeScreen');
  void dispatch(checkMaintenanceScreen());
  const versionChecked = dispatch(checkVersion());
  // Asked first: iOS drops this question as long as the app is not quite back from another one.
  if (appMetrics.isIos) void trackingPermission.condition().catch(() => undefined);
  void pushNotificationService.initialize();
  void inAppCampaignService.initialize();
  if (trackingAllowed(state)) monitoring.start({ ...environment.monitoring, isCrashReported: true });
  void dispatch(getFunZelvoContent());

  if (!profile.token) return;
  void setFirebaseUserId(profile.id);
  // What the check asks would take the place of this.
  void versionChecked.then(() => dispatch(tellOfLostOrder()));
  const { accounts, favourite } = cacheState;
  const isFavouriteKnown = accounts.list_of_accounts.some((entry) => entry.AccountNumber === favourite.accountNumber);
  // It says how old the amounts are, so it is renewed together with them.
  if (!isFavouriteKnown || !isCacheValid('account_list')) void dispatch(getFavouriteAccountHomev2());
  if (!profile.isValidated) return;
  void dispatch(tnpsEligibility());
  void dispatch(renewAccounts());
  // The tier is not saved.
  if (state.persist.points.memberId) void dispatch(knowMembership());
  if (!isCacheValid('offer')) void dispatch(getOfferv3());
};

const forEverybody = [getFunZelvoContent, checkMaintenanceScreen];
const forSignedIn = [tnpsEligibility, getQuickLinksHome, getHomeGreetings];
export const forCustomers = [getFavouriteAccountHomev2, getOfferv3, getMembershipAndReport];

/** Loads what Home shows anew, and looks whether the identity provider still knows the customer by the same ID. */
export const refreshHome = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  const { token, isCustomer, userType, idaasData } = before.persist.profile;
  const loads = [...forEverybody, ...(token ? forSignedIn : [])];
  if (isCustomer) loads.push(getAccountMainV3v3, ...forCustomers);
  // Promotions come with the start. It may have been one without a connection.
  if (before.happenings.promotions.list_of_promo.length === 0) loads.push(getPromoV2);

  const loading = Promise.all(loads.map((load) => dispatch(load())));
  const claims = token ? await dispatch(getUserInfo()) : undefined;
  await loading;
  // A provider that is out of order says nothing about the customer.
  const isVerdict = claims && (claims.sub !== undefined || claims.error === 'invalid_token');
  if (isVerdict && isStillFor(before, getState()) && !isSameIdentity(userType, idaasData, claims)) {
    askToSignInAgain('ID_REMOVED');
  }
};
