import { deleteCustomerFiles } from '@/platform/files/customerFolders';
import { clearNotifications } from '@/platform/showNotification';
import { push } from '@/platform/vendors/push';
import { dropCookies } from '@/platform/views/cookies';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { moeSetAttributesForAccountList } from '@/store/accounts/engagementAccounts';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import { moePushLogin, moePushLogout } from '@/store/analytics/engagement';
import { setFirebaseUserId } from '@/store/analytics/firebase.requests';
import { fsPushLogin, fsPushLogout } from '@/store/analytics/fullStory';
import { getPendingOttActivationAccountList } from '@/store/entertainment/tvApps.requests';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { getQuickLinksHome } from '@/store/home/quickLinks.requests';
import type { UserProfile } from '@/store/identity/profile';
import { getAllNotificationFromMoengage } from '@/store/messages/notificationMoe.requests';
import { pushNotificationService } from '@/store/messages/pushNotificationService';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { tellOfLostOrder } from '@/store/payments/finishPayment';
import { getMembershipAndReport } from '@/store/rewards/personalizedrewards.requests';
import type { AppThunk, RootState } from '@/store/store';
import { tnpsEligibility } from '@/store/support/ticket.requests';
import { userDataEmptied } from '@/store/userData';

// What signing in and out asks of the features: one list each. What they empty stands in `userDataResets`.

/** What the back end knows of an identity: services to confirm, confirmed ones, or none. */
export type ServiceStatus = 'SA_NEED_INPUT' | 'VERIFIED' | 'NO';

interface Step {
  on: readonly ServiceStatus[];
  run: (before: RootState) => AppThunk<unknown>;
  /** The next step waits for the end of this one. */
  isAwaited?: boolean;
}

/** Loads that follow the back-end sign-in. The order counts: a row waits for the awaited ones above it. */
export const afterBackEndSignIn: Step[] = [
  // This needs nothing of the accounts.
  { on: ['VERIFIED'], run: () => tnpsEligibility() },
  // accounts
  { on: ['VERIFIED', 'NO'], run: getAccountMainV3v3, isAwaited: true },
  { on: ['VERIFIED'], run: moeSetAttributesForAccountList },
  // entertainment
  { on: ['VERIFIED'], run: getPendingOttActivationAccountList },
  // offers
  { on: ['VERIFIED'], run: getOfferv3, isAwaited: true },
  // rewards
  { on: ['VERIFIED'], run: getMembershipAndReport },
];

/** Loads that follow every sign-in, whatever the back end knows; nobody waits for them. */
export const afterEverySignIn: (() => AppThunk<unknown>)[] = [
  // messages
  getAllNotificationFromMoengage,
  () => pushNotificationService.location,
  // accounts
  getFavouriteAccountHomev2,
  // payments
  tellOfLostOrder,
  // home
  getQuickLinksHome,
  getHomeGreetings,
];

/** Outside services and loads that hear of the identity as soon as it is known, each awaited. */
export const afterIdentity: ((user: Partial<UserProfile>) => AppThunk<unknown>)[] = [
  // analytics
  moePushLogin,
  fsPushLogin,
  // messages
  () => pushNotificationService.initialize,
];

/**
 * Loads that follow when the back end takes the customer for somebody else than before: after a change between personal
 * and business, and once their services are proved. What goes with the identity is gone by then. Nobody waits for them.
 */
const afterIdentityChange: (() => AppThunk<unknown>)[] = [
  // accounts
  () => async (dispatch) => {
    await dispatch(getAccountMainV3v3());
    return dispatch(getPendingOttActivationAccountList());
  },
  getFavouriteAccountHomev2,
  // home
  getHomeGreetings,
  // offers
  getOfferv3,
  // rewards
  getMembershipAndReport,
];

/** What lies outside the state and has to forget the customer, at sign-out and before a sign-in. */
export const forgetters: (() => AppThunk<unknown>)[] = [
  // core
  () => dropCookies,
  // analytics
  moePushLogout,
  fsPushLogout,
  () => () => setFirebaseUserId(null),
  // messages
  () => push.removeExternalUserId,
  () => clearNotifications,
  // bills, support
  () => deleteCustomerFiles,
];

/** What the old identity had is not the new one's, also when that has nothing of the kind. */
export const followIdentityChange = (): AppThunk => (dispatch) => {
  dispatch(userDataEmptied('identityChange'));
  for (const load of afterIdentityChange) void dispatch(load());
};

/** Throws the saved copies of answers away, and asks again for what the open tabs showed of them. */
export const renewSavedCopies = (): AppThunk => (dispatch, getState) => {
  dispatch(userDataEmptied('savedCopies'));
  if (!getState().persist.profile.token) return;
  for (const load of [...afterIdentityChange, getQuickLinksHome]) void dispatch(load());
};

/** Runs a step that must not keep anybody from signing in or out when it fails. */
export async function quietly(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {}
}
