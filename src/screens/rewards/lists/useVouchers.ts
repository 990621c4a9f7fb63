import { useEffect } from 'react';

import { getMoreMyRewards } from '@/store/rewards/vouchers.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

/** The member's vouchers for a `RewardList`, loaded when it first shows, or as soon as the membership is known. */
export function useVouchers(load: () => AppThunk<Promise<unknown>>) {
  const dispatch = useAppDispatch();
  const { idValue } = useAppSelector((state) => state.persist.profile);
  const { myRewards, tallixMembershipDetails } = useAppSelector((state) => state.rewards.rewards);
  const isKnown = tallixMembershipDetails !== null;

  useEffect(() => {
    if (isKnown && idValue !== null) void dispatch(load());
  }, [dispatch, load, isKnown, idValue]);

  return {
    items: myRewards.myRewardsItems,
    onRefresh: () => void (isKnown && dispatch(load())),
    loadMore: () => dispatch(getMoreMyRewards()),
  };
}
