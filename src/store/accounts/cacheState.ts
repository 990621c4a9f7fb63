import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { ActivityRecord } from '@/services/types/activity';
import { type AccountListEntry, billingMainUtils } from '@/store/accounts/accountUtils';
import {
  billsRenewed,
  getAccountMainSuccess,
  getAccountMainV3Success,
  getAccountMainV6Success,
  updateBillingAddressSuccess,
  updateBillingEmailSuccess,
  updateContactNumberSuccess,
} from '@/store/accounts/details';
import { addSuccess, editSuccess, removeSuccess } from '@/store/accounts/edit/nonOwnerAccount';
import { getFavouriteHomeSuccess, setFavouriteSuccess } from '@/store/accounts/favourite';
import { type ActivityCategory, activityCategorySet, getActivitiesSuccess } from '@/store/activity/activities';
import { updatePayMethodSuccess } from '@/store/payments/autopay/autoPayForm';
import { nowSeconds } from '@/utils/dates';
import { patch } from '@/utils/patch';

export const resetCache = createAction('cache/RESET_CACHE');
export const activitiesOutdated = createAction('cache/ACTIVITIES_OUTDATED');

/** The stamp of a list that is still there but out of date; 0 is that of none. */
const LONG_AGO = 1;

interface CacheState {
  /** All stamps are whole seconds since 1970; this one is the latest of them. */
  masterCacheTime: number;
  accounts: { cacheTime: number; list_of_accounts: AccountListEntry[]; encryptedCustomerId: string | null };
  activities: { cacheTime: number; list_of_activities: ActivityRecord[]; selectedCategory?: ActivityCategory };
  accountsV6: { cacheTime: number; list_of_accounts: AccountListEntry[] };
  /** Which of the accounts Home shows, and since when. */
  favourite: { accountNumber: string | null; fetchTime: string | null };
}

const initialState: CacheState = {
  masterCacheTime: 0,
  accounts: { cacheTime: 0, list_of_accounts: [], encryptedCustomerId: null },
  activities: { cacheTime: 0, list_of_activities: [] },
  accountsV6: { cacheTime: 0, list_of_accounts: [] },
  favourite: { accountNumber: null, fetchTime: null },
};

function keep<Key extends 'accounts' | 'activities' | 'accountsV6'>(
  state: CacheState,
  key: Key,
  part: Partial<CacheState[Key]>,
) {
  const now = nowSeconds();
  state.masterCacheTime = now;
  patch(state[key], { ...part, cacheTime: now });
}

/** Something about an account is different from what the list says. */
const hasChanged = isAnyOf(
  ...[updateBillingEmailSuccess, updateBillingAddressSuccess, updateContactNumberSuccess],
  ...[addSuccess, editSuccess, removeSuccess],
);

/** The lists that a start shows before the back end has answered. */
export const cacheState = createReducer(initialState, (on) =>
  on
    .addCase(getAccountMainSuccess, (state, { payload }) =>
      keep(state, 'accounts', { list_of_accounts: payload.accounts }),
    )
    .addCase(getAccountMainV3Success, (state, { payload: { accounts, encryptedCustomerId = null } }) =>
      keep(state, 'accounts', { list_of_accounts: accounts, encryptedCustomerId }),
    )
    .addCase(getAccountMainV6Success, (state, { payload }) =>
      keep(state, 'accountsV6', { list_of_accounts: payload.accounts }),
    )
    .addCase(removeSuccess, ({ accounts }, { payload: { v_id } }) => {
      // When it was the last account, the reload that follows brings no list to replace this one.
      accounts.list_of_accounts = accounts.list_of_accounts.filter(
        ({ isNonOwnerAccount, Id }) => !isNonOwnerAccount || Id !== v_id,
      );
    })
    .addCase(billsRenewed, ({ accounts }, { payload: { accountNumber, bills } }) => {
      // One that is closed may stand there several times.
      for (const entry of accounts.list_of_accounts) {
        if (entry.AccountNumber === accountNumber) patch(entry, billingMainUtils(bills, entry));
      }
    })
    .addCase(updatePayMethodSuccess, ({ accounts }, { payload: { accountNumber, profile } }) => {
      const entry = accounts.list_of_accounts.find(({ AccountNumber }) => AccountNumber === accountNumber);
      if (entry) entry.InvoiceProfileIntegration = profile;
    })
    .addCase(getActivitiesSuccess, (state, { payload }) => keep(state, 'activities', { list_of_activities: payload }))
    .addCase(activityCategorySet, (state, { payload }) => keep(state, 'activities', { selectedCategory: payload }))
    .addCase(activitiesOutdated, ({ activities }) => {
      activities.cacheTime = Math.min(activities.cacheTime, LONG_AGO);
    })
    .addCase(resetCache, () => initialState)
    .addMatcher(hasChanged, ({ accounts }) => {
      // The list is loaded again at once. Should the app be closed before it has come, the next start sees to it.
      accounts.cacheTime = 0;
    })
    .addMatcher(
      isAnyOf(getFavouriteHomeSuccess, setFavouriteSuccess),
      (state, { payload: { accountNumber, fetchTime } }) => patch(state, { favourite: { accountNumber, fetchTime } }),
    ),
);
