import type { UnknownAction } from '@reduxjs/toolkit';

import { push } from '@/platform/push';
import { clearNotifications } from '@/platform/showNotification';
import { resetAccountDetails } from '@/store/accounts/accountDetails';
import { resetCache } from '@/store/accounts/cacheState';
import { resetAccountMain } from '@/store/accounts/details';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { moeSetAttributesForAccountList } from '@/store/accounts/engagementAccounts';
import { resetFavouriteAccount } from '@/store/accounts/favourite';
import { getFavouriteAccountHomev2 } from '@/store/accounts/favourite.requests';
import { resetInternetUsage } from '@/store/accounts/internetUsage';
import { resetSelectedChangePlanObject } from '@/store/accounts/plan/changePlan';
import { resetCheckAddon } from '@/store/addOns/checkAddon';
import { resetTvPacks } from '@/store/addOns/tvPacks';
import { moePushLogin, moePushLogout } from '@/store/analytics/engagement';
import { setFirebaseUserId } from '@/store/analytics/firebase.requests';
import { fsPushLogin, fsPushLogout } from '@/store/analytics/fullStory';
import { resetReport } from '@/store/core/report';
import { resetTvApp } from '@/store/entertainment/tvApps';
import { getPendingOttActivationAccountList } from '@/store/entertainment/tvApps.requests';
import { resetHomeGreetings } from '@/store/home/greetings';
import { getHomeGreetings } from '@/store/home/greetings.requests';
import { resetQuickLinks } from '@/store/home/quickLinks';
import { getQuickLinksHome } from '@/store/home/quickLinks.requests';
import type { UserProfile } from '@/store/identity/profile';
import { getAllNotificationFromMoengage } from '@/store/messages/notificationMoe.requests';
import { pushNotificationService } from '@/store/messages/pushNotificationService';
import { resetOffer } from '@/store/offers/offer';
import { getOfferv3, renewOffers } from '@/store/offers/offer.requests';
import { resetPersonalizedRewards } from '@/store/rewards/personalizedrewards';
import { getReportEligibility } from '@/store/rewards/personalizedrewards.requests';
import type { AppThunk, RootState } from '@/store/store';
import { tnpsEligibility } from '@/store/support/ticket.requests';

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
