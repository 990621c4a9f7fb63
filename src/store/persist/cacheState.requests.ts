import { API } from '@/config/api';
import { getStore } from '@/store/getStore';
import { nowSeconds } from '@/utils/dates';

/** Whether a cached list may be shown without asking the back end again. */
export function isCacheValid(kind: 'account_list' | 'activity_list'): boolean {
  const { accounts, activities } = getStore().getState().persist.cacheState;
  const { cacheTime } = { account_list: accounts, activity_list: activities }[kind];
  return nowSeconds() - cacheTime < API.cachePeriod;
}
