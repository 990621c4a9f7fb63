import { type ActionReducerMapBuilder, createAction, createReducer } from '@reduxjs/toolkit';

import { catalogueCases, initialCatalogue } from '@/store/rewards/catalogue';
import { dealCases, initialDeals } from '@/store/rewards/deals';
import { initialMembership, membershipCases } from '@/store/rewards/membership';
import { initialReportPages, reportPageCases } from '@/store/rewards/personalizedrewards';
import { initialRedemption, redemptionCases } from '@/store/rewards/redemption';
import { initialVouchers, voucherCases } from '@/store/rewards/vouchers';

const initialState = {
  /** Of the redemption history, and of claiming a deal. */
  isLoading: false,
  /** Set by the history, the catalogue, vouchers, bills and redemptions alike: it tells little about any one of them. */
  hasError: false,
  ...initialMembership,
  ...initialCatalogue,
  ...initialVouchers,
  ...initialRedemption,
  ...initialDeals,
  ...initialReportPages,
};

export type RewardsState = typeof initialState;

/** What one subject of the slice does with its actions. */
export type RewardsCases = (on: ActionReducerMapBuilder<RewardsState>) => unknown;

export const resetRewards = createAction('rewards/RESET_REWARDS');

const subjects = [membershipCases, catalogueCases, voucherCases, redemptionCases, dealCases, reportPageCases];

/** All that the rewards platform said about the member. Each subject has its fields and actions in a file of its own. */
export const rewards = createReducer(initialState, (on) => {
  on.addCase(resetRewards, () => initialState);
  for (const addCases of subjects) addCases(on);
});
