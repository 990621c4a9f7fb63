import { useEffect, useEffectEvent } from 'react';

import { getMoreMyRewards } from '@/store/rewards/vouchers.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

/** The member's vouchers for a `RewardList`, loaded when it first shows. Without a membership nothing is asked. */
export function useVouchers(load: () => AppThunk<Promise<unknown>>) {
  const dispatch = useAppDispatch();
  const { idValue } = useAppSelector((state) => state.persist.profile);
  const { myRewards, tallixMembershipDetails } = useAppSelector((state) => state.rewards.rewards);
  const onRefresh = () => void (tallixMembershipDetails && dispatch(load()));

  const onFirstShown = useEffectEvent(() => idValue !== null && onRefresh());
  useEffect(() => void onFirstShown(), []);

  return { items: myRewards.myRewardsItems, onRefresh, loadMore: () => dispatch(getMoreMyRewards()) };
}
