import { API } from '@/config/api';
import { getStore } from '@/store/getStore';
import { nowSeconds } from '@/utils/dates';

/** Some stamps are in milliseconds: read as seconds, those would be fresh for ages. */
const toSeconds = (stamp: number) => (stamp > 100_000_000_000 ? stamp / 1000 : stamp);

/** Whether something cached may be shown without asking the back end again. */
export function isCacheValid(kind: 'account_list' | 'activity_list' | 'offer' | 'survey'): boolean {
  const { cacheState, greetings } = getStore().getState().persist;
  const { accounts, activities } = cacheState;
  const { offer, tnps: survey } = greetings;
  const { cacheTime = 0 } = { account_list: accounts, activity_list: activities, offer, survey }[kind];
  return nowSeconds() - toSeconds(cacheTime) < API.cachePeriod;
}
