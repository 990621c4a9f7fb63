import { isNotRefused, listOf } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import { type BroadbandUsage, internetUsageApi } from '@/services/api/internetUsageApi';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import {
  getFavouritesFailed,
  getFavouritesStarted,
  getFavouritesSuccess,
  getInternetUsageFailed,
  getInternetUsageStarted,
  getInternetUsageSuccess,
  setFilteredAccountList,
  setInternetAccount,
  setNoAccountFound,
} from '@/store/accounts/internetUsage';
import { logEvent } from '@/store/analytics/firebase.requests';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

const getFavouriteAccountV2 = request({
  start: getFavouritesStarted,
  send: () => accountApi.getFavouriteAccountV2(),
  // Somebody without accounts may get no list at all.
  test: isNotRefused,
  done: ({ response }) => getFavouritesSuccess(listOf(response)),
  failed: getFavouritesFailed,
});

/** Null is "not below 0" too. */
const isVolume = (gigabytes: number | null) => gigabytes !== null && gigabytes >= 0;

/** Without the months and highlights that lack their content. */
const whatCanBeShown = (usage: BroadbandUsage): BroadbandUsage => ({
  ...usage,
  timelineUsage: listOf(usage.timelineUsage).filter(
    ({ monthYear, download, upload }) => monthYear && isVolume(download) && isVolume(upload),
  ),
  latestUsageBreakdown: listOf(usage.latestUsageBreakdown).filter(({ description }) => description),
});

export const getInternetUsage = request({
  start: getInternetUsageStarted,
  send: (query: { serviceId: string }) => internetUsageApi.getInternetUsage(query),
  test: (answer) => isNotRefused(answer) && Array.isArray(answer.response?.timelineUsage),
  done: ({ response }) => getInternetUsageSuccess(whatCanBeShown(response)),
  failed: getInternetUsageFailed,
  event: { done: 'S15', failed: 'S16' },
  isLatestOnly: true,
});

/** Changes to another broadband service once it is known what there is to show of it, be that a failure. */
export const showInternetAccount =
  (account: FavouriteAccountEntry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(getInternetUsage({ serviceId: account.serviceId ?? '' }));
    if (outcome.ok || outcome.failure) dispatch(setInternetAccount(account));
  };

/** Finds the customer's own broadband services, and shows the usage of the first. */
export const initDataFetch = (): AppThunk<Promise<void>> => async (dispatch) => {
  const outcome = await dispatch(getFavouriteAccountV2());
  if (!outcome.ok) return;
  const accounts = listOf(outcome.answer.response);
  // A closed account has no login any more.
  const own = accounts.filter(
    ({ systemName, nonOwner, serviceId }) => systemName === 'KELVA' && !nonOwner && serviceId,
  );
  const [first] = own;
  dispatch(setNoAccountFound(!first));
  if (!first) {
    if (accounts.length > 0) logEvent('S17');
    return;
  }
  dispatch(setFilteredAccountList(own));
  dispatch(setInternetAccount(first));
  await dispatch(getInternetUsage({ serviceId: first.serviceId ?? '' }));
};
