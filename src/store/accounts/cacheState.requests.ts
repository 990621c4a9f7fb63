import { API } from '@/config/backEnd/api';
import { stateNow } from '@/store/getStore';
import { nowSeconds } from '@/utils/dates';

/** Some stamps are in milliseconds: read as seconds, those would be fresh for ages. */
const toSeconds = (stamp: number) => (stamp > 100_000_000_000 ? stamp / 1000 : stamp);

/** Whether what came at a moment may still be shown without asking the back end again. */
export function isFresh(stamp: number): boolean {
  const age = nowSeconds() - toSeconds(stamp);
  // A stamp that lies ahead is from before the phone's clock was put right.
  return age >= 0 && age < API.cachePeriod;
}

export function isCacheValid(kind: 'account_list' | 'activity_list' | 'offer'): boolean {
  const { cacheState, greetings } = stateNow().persist;
  const lists = { account_list: cacheState.accounts, activity_list: cacheState.activities, offer: greetings.offer };
  return isFresh(lists[kind]?.cacheTime ?? 0);
}
