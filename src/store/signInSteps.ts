import type { UnknownAction } from '@reduxjs/toolkit';

import { push } from '@/platform/push';
import { clearNotifications } from '@/platform/showNotification';
import { resetAccountDetails } from '@/store/accounts/accountDetails';
import { resetSelectedChangePlanObject } from '@/store/accounts/changePlan';
import { resetAccountMain } from '@/store/accounts/details';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { resetFavouriteAccount } from '@/store/accounts/favourite';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import { resetCheckAddon } from '@/store/addon/checkAddon';
import { setFirebaseUserId } from '@/store/analytics/firebase.requests';
import { moePushLogin, moePushLogout } from '@/store/engagement';
import { moeSetAttributesForAccountList } from '@/store/engagementAccounts';
import { fsPushLogin, fsPushLogout } from '@/store/fullStory';
import { resetInternetUsage } from '@/store/internetUsage';
import { resetOffer } from '@/store/offer';
import { getOfferv3, renewOffers } from '@/store/offer.requests';
import { resetCache } from '@/store/persist/cacheState';
import { resetHomeGreetings } from '@/store/persist/greetings';
import { getHomeGreetings } from '@/store/persist/greetings.requests';
import { getAllNotificationFromMoengage } from '@/store/persist/notificationMoe.requests';
import { resetPersonalizedRewards } from '@/store/persist/personalizedrewards';
import { getReportEligibility } from '@/store/persist/personalizedrewards.requests';
import type { UserProfile } from '@/store/persist/profile';
import { resetQuickLinks } from '@/store/persist/quickLinks';
import { getQuickLinksHome } from '@/store/persist/quickLinks.requests';
import { pushNotificationService } from '@/store/pushNotificationService';
import { resetReport } from '@/store/report';
import type { AppThunk, RootState } from '@/store/store';
import { tnpsEligibility } from '@/store/ticket/ticket.requests';
import { resetTvApp } from '@/store/tvApps';
import { getPendingOttActivationAccountList } from '@/store/tvApps.requests';
import { resetTvPacks } from '@/store/tvPacks';

// What signing in and out asks of the features: one ordered list each. A feature adds its row when it is built.

/** What the back end knows of an identity: services to confirm, confirmed ones, or none. */
export type ServiceStatus = 'SA_NEED_INPUT' | 'VERIFIED' | 'NO';

interface Step {
  on: readonly ServiceStatus[];
  run: (before: RootState) => AppThunk<unknown>;
  /** The next step waits for the end of this one. */
  isAwaited?: boolean;
}

/** Loads that follow the back-end sign-in. */
export const afterBackEndSignIn: Step[] = [
  { on: ['VERIFIED'], run: () => tnpsEligibility() },
  { on: ['VERIFIED'], run: () => getReportEligibility() },
  { on: ['VERIFIED', 'NO'], run: getAccountMainV3v3, isAwaited: true },
  { on: ['VERIFIED'], run: moeSetAttributesForAccountList },
  { on: ['VERIFIED'], run: getPendingOttActivationAccountList },
  { on: ['VERIFIED'], run: getOfferv3, isAwaited: true },
];

/** Loads that follow every sign-in, whatever the back end knows; nobody waits for them. */
export const afterEverySignIn: (() => AppThunk<unknown>)[] = [
  getAllNotificationFromMoengage,
  getQuickLinksHome,
  getHomeGreetings,
  getFavouriteAccountHomev2,
  () => pushNotificationService.location,
];

/** Outside services and loads that hear of the identity as soon as it is known, each awaited. */
export const afterIdentity: ((user: Partial<UserProfile>) => AppThunk<unknown>)[] = [
  moePushLogin,
  fsPushLogin,
  () => pushNotificationService.initialize,
];

/**
 * Loads that follow when the back end takes the customer for somebody else than before: after a change between personal
 * and business, and once their services are proved. Nobody waits for them.
 */
export const afterIdentityChange: (() => AppThunk<unknown>)[] = [
  () => async (dispatch) => {
    // The accounts of the old identity are not the new one's, also when that has none.
    dispatch(resetCache());
    await dispatch(getAccountMainV3v3());
    return dispatch(getPendingOttActivationAccountList());
  },
  renewOffers,
  () => getReportEligibility(),
  getHomeGreetings,
  getFavouriteAccountHomev2,
];

/** Outside services that have to forget the customer. */
export const forgetters: (() => AppThunk<unknown>)[] = [
  () => push.removeExternalUserId,
  () => clearNotifications,
  moePushLogout,
  fsPushLogout,
  () => () => setFirebaseUserId(null),
];

/** Where a customer's data lie: emptied at sign-out, and once more before the next sign-in. Messages see to themselves. */
export const userDataResets: (() => UnknownAction)[] = [
  resetAccountMain,
  // Services come with the codes of their SIM cards.
  resetAccountDetails,
  resetSelectedChangePlanObject,
  resetCheckAddon,
  resetTvPacks,
  resetTvApp,
  resetCache,
  resetFavouriteAccount,
  resetInternetUsage,
  resetHomeGreetings,
  resetQuickLinks,
  resetReport,
  resetOffer,
  resetPersonalizedRewards,
];

/** Runs a step that must not keep anybody from signing in or out when it fails. */
export async function quietly(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {}
}
