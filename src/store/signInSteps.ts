import type { UnknownAction } from '@reduxjs/toolkit';

import { accountDetailsReset } from '@/store/accounts/accountDetails';
import { resetAccountMain } from '@/store/accounts/details';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { setFirebaseUserId } from '@/store/analytics/firebase.requests';
import { resetCache } from '@/store/persist/cacheState';
import type { UserProfile } from '@/store/persist/profile';
import { resetReport } from '@/store/report';
import type { AppThunk, RootState } from '@/store/store';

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
export const afterBackEndSignIn: Step[] = [{ on: ['VERIFIED', 'NO'], run: getAccountMainV3v3, isAwaited: true }];

/** Loads that follow every sign-in, whatever the back end knows; nobody waits for them. */
export const afterEverySignIn: (() => AppThunk<unknown>)[] = [];

/** Outside services and loads that hear of the identity as soon as it is known, each awaited. */
export const afterIdentity: ((user: Partial<UserProfile>) => AppThunk<unknown>)[] = [];

/** Loads that follow a change between personal and business; nobody waits for them. */
export const afterTypeSwitch: (() => AppThunk<unknown>)[] = [
  () => (dispatch) => {
    // The accounts of the other type are not this one's, also when this one has none.
    dispatch(resetCache());
    return dispatch(getAccountMainV3v3());
  },
];

/** Outside services that have to forget the customer. */
export const forgetters: (() => AppThunk<unknown>)[] = [() => () => setFirebaseUserId(null)];

/** Where a customer's data lie: emptied at sign-out and, unless told otherwise, before the next sign-in. */
export const userDataResets: { reset: () => UnknownAction; isKeptBeforeSignIn?: true }[] = [
  { reset: resetAccountMain },
  // Services come with the codes of their SIM cards.
  { reset: accountDetailsReset },
  { reset: resetCache },
  { reset: resetReport },
];

/** Runs a step that must not keep anybody from signing in or out when it fails. */
export async function quietly(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {}
}
