import { API } from '@/config/api';
import { getStore } from '@/store/getStore';
import { nowSeconds } from '@/utils/dates';

/** Older versions kept some stamps in milliseconds: read as seconds, those would be fresh for ages. */
const toSeconds = (stamp: number) => (stamp > 100_000_000_000 ? stamp / 1000 : stamp);

/** Whether a cached list may be shown without asking the back end again. */
export function isCacheValid(kind: 'account_list' | 'activity_list' | 'offer'): boolean {
  const { cacheState, greetings } = getStore().getState().persist;
  const { accounts, activities } = cacheState;
  const { cacheTime = 0 } = { account_list: accounts, activity_list: activities, offer: greetings.offer }[kind];
  return nowSeconds() - toSeconds(cacheTime) < API.cachePeriod;
}
