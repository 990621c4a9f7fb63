import { useEffect, useState } from 'react';

import { getMoreMyRewards } from '@/store/rewards/vouchers.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

/** The member's vouchers for a `RewardList`, loaded when it first shows. Without a membership there are none. */
export function useVouchers(load: () => AppThunk<Promise<unknown>>) {
  const dispatch = useAppDispatch();
  const { idValue } = useAppSelector((state) => state.persist.profile);
  const { myRewards, isMyRewardsLoading, tallixMembershipDetails } = useAppSelector((state) => state.rewards.rewards);
  const isKnown = tallixMembershipDetails !== null;
  const [hasBegun, setHasBegun] = useState(false);

  useEffect(() => {
    if (isKnown && idValue !== null) void dispatch(load());
    setHasBegun(true);
  }, [dispatch, load, isKnown, idValue]);

  return {
    items: myRewards.myRewardsItems,
    isLoading: !hasBegun || isMyRewardsLoading,
    onRefresh: () => void (isKnown && dispatch(load())),
    loadMore: () => dispatch(getMoreMyRewards()),
  };
}
