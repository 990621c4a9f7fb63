import { createAction } from '@reduxjs/toolkit';

import { type LoadedLater, notLoaded } from '@/store/rewards/catalogue';
import type { RewardsCases } from '@/store/rewards/rewards';
import { patch } from '@/utils/patch';
import type { RewardsItem } from '@/utils/products/rewards';

export const getInAppRewardsStarted = createAction('rewards/GET_INAPP_REWARDS');
export const getInAppRewardsSuccess = createAction<RewardsItem[]>('rewards/GET_INAPP_REWARDS_SUCCESS');
export const getInAppRewardsFailed = createAction('rewards/GET_INAPP_REWARDS_FAILED');
export const claimRewardStarted = createAction('rewards/CLAIM_REWARD');
export const claimRewardSuccess = createAction('rewards/CLAIM_REWARD_SUCCESS');
export const claimRewardFailed = createAction('rewards/CLAIM_REWARD_FAILED');
export const deleteRewardStarted = createAction('rewards/DELETE_REWARD');
export const deleteRewardSuccess = createAction('rewards/DELETE_REWARD_SUCCESS');
export const deleteRewardFailed = createAction('rewards/DELETE_REWARD_FAILED');
export const setMask = createAction<boolean>('rewards/SET_MASK');

/** The deals of the app's own rewards service, which is older than the platform. No screen shows them at present. */
export const initialDeals = { inAppRewards: notLoaded as LoadedLater, isInAppRewardsLoading: false, isMask: true };

export const dealCases: RewardsCases = (on) =>
  on
    .addCase(getInAppRewardsStarted, (state) => patch(state, { isInAppRewardsLoading: true }))
    .addCase(getInAppRewardsSuccess, (state, { payload }) => {
      patch(state, { isInAppRewardsLoading: false, inAppRewards: payload });
      state.myRewards.myRewardsItems = payload;
    })
    .addCase(getInAppRewardsFailed, (state) => patch(state, { isInAppRewardsLoading: false }))
    .addCase(claimRewardStarted, (state) => patch(state, { isLoading: true }))
    .addCase(claimRewardSuccess, (state) => patch(state, { isLoading: false }))
    .addCase(claimRewardFailed, (state) => patch(state, { isLoading: false }))
    .addCase(setMask, (state, { payload }) => patch(state, { isMask: payload }));
