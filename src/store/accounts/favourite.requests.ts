import { isNotRefused, listOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import {
  getFavouriteHomeFailed,
  getFavouriteHomeStarted,
  getFavouriteHomeSuccess,
  getFavouritesFailed,
  getFavouritesStarted,
  getFavouritesSuccess,
  setFavouriteFailed,
  setFavouriteStarted,
  setFavouriteSuccess,
} from '@/store/accounts/favourite';
import { request } from '@/store/request';
import { patterns, showDate } from '@/utils/dates';

const now = () => showDate(new Date(), patterns.lastUpdated) ?? '';

/** Which account Home shows. A customer without accounts has none, whichever they had before. */
export const getFavouriteAccountHomev2 = request({
  start: getFavouriteHomeStarted,
  send: () => accountApi.getFavouriteAccountHome({ category: 'FAVORITEACCOUNT' }),
  test: isNotRefused,
  done: ({ response }) =>
    getFavouriteHomeSuccess({ accountNumber: response?.favoriteAccount?.billingAccountNo ?? null, fetchTime: now() }),
  failed: getFavouriteHomeFailed,
});

/** The accounts that can be pinned to Home, the one that is marked. */
export const getFavouriteAccountV2 = request({
  start: getFavouritesStarted,
  send: () => accountApi.getFavouriteAccountV2(),
  // Somebody without accounts may get no list at all.
  test: isNotRefused,
  done: ({ response }) => getFavouritesSuccess(listOf(response)),
  failed: getFavouritesFailed,
});

/** Pins an account to Home. */
export const setFavouriteAccountV2 = request({
  start: setFavouriteStarted,
  send: ({ encryptedBillingAccountNo, billingAccountNo, systemName, nonOwner }: FavouriteAccountEntry) =>
    accountApi.setFavouriteAccountV2({
      billingAccountNo: encryptedBillingAccountNo ?? billingAccountNo,
      systemName,
      nonOwner,
    }),
  test: isNotRefused,
  done: (_answer, { accountLabel, billingAccountNo }) =>
    setFavouriteSuccess({ accountName: accountLabel, accountNumber: billingAccountNo, fetchTime: now() }),
  failed: setFavouriteFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
});
