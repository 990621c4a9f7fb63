import { createAction } from '@reduxjs/toolkit';

import { type VoucherFilter, voucherFilters } from '@/config/rewards/rewards';
import { type Failure, refusalOf } from '@/services/answers';
import type { RewardsCases } from '@/store/rewards/rewards';
import { patch } from '@/utils/patch';
import type { RewardsItem } from '@/utils/products/rewards';

interface Counters {
  myRewardsCurrentPage?: number;
  myRewardsTotalPage?: number;
}

/** From the choice of a filter until the next load there is neither a list nor a further page. */
type MyRewards = Counters & { myRewardsCategory: VoucherFilter; myRewardsItems?: RewardsItem[] };

export const getMyRewardsStarted = createAction('rewards/GET_MY_REWARDS');
export const getMyRewardsSuccess = createAction<Counters & { myRewardsItems: RewardsItem[] }>(
  'rewards/GET_MY_REWARDS_SUCCESS',
);
export const getMyRewardsFailed = createAction<Failure>('rewards/GET_MY_REWARDS_FAILED');
export const voucherFilterSet = createAction<VoucherFilter>('rewards/SET_MYVOUCHER_FILTER');
export const updateRewardsItemStarted = createAction('rewards/UPDATE_REWARDS_ITEM');
export const updateRewardsItemSuccess = createAction('rewards/UPDATE_REWARDS_ITEM_SUCCESS');
export const updateRewardsItemFailed = createAction('rewards/UPDATE_REWARDS_ITEM_FAILED');

const noVouchers = (myRewardsCategory: VoucherFilter): MyRewards => ({
  myRewardsCategory,
  myRewardsItems: [],
  myRewardsCurrentPage: 1,
  myRewardsTotalPage: 1,
});

export const initialVouchers = {
  myRewards: noVouchers(voucherFilters[0]),
  isMyRewardsLoading: false,
  /** The last load got no answer, or an HTTP error: whether there are any vouchers is not known. */
  isMyRewardsUnknown: false,
};

export const voucherCases: RewardsCases = (on) =>
  on
    .addCase(getMyRewardsStarted, (state) =>
      patch(state, {
        isMyRewardsLoading: true,
        isMyRewardsUnknown: false,
        hasError: false,
        myRewards: noVouchers(state.myRewards.myRewardsCategory),
      }),
    )
    .addCase(getMyRewardsSuccess, (state, { payload: { myRewardsItems, ...counters } }) => {
      state.myRewards.myRewardsItems = [...(state.myRewards.myRewardsItems ?? []), ...myRewardsItems];
      if (counters.myRewardsCurrentPage) patch(state.myRewards, counters);
      state.isMyRewardsLoading = false;
    })
    .addCase(getMyRewardsFailed, (state, { payload }) => {
      patch(state, { isMyRewardsLoading: false, hasError: true });
      if (refusalOf(payload)) return;
      // The promotions, which may have come first, are not all that there is.
      patch(state, { isMyRewardsUnknown: true, myRewards: noVouchers(state.myRewards.myRewardsCategory) });
    })
    .addCase(voucherFilterSet, (state, { payload }) =>
      patch(state, {
        myRewards: { myRewardsCategory: payload },
        isMyRewardsLoading: false,
        isMyRewardsUnknown: false,
      }),
    );
