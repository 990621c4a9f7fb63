import { createAction } from '@reduxjs/toolkit';

import { dealsTabs, pointHistoryTabs, rewardsTabs } from '@/config/rewards/rewards';
import type { Failure } from '@/services/answers';
import type { DateRange, PointsTransaction, TallixMembership, Tier } from '@/services/types/rewards';
import type { RewardsCases } from '@/store/rewards/rewards';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';
import { amountOf } from '@/utils/price';

/** "Non Active": the customer may join, and has not yet. */
export type MembershipStatus = 'Active' | 'Suspended' | 'Not Eligible' | 'Non Active';

export interface Membership {
  status: MembershipStatus;
  details: TallixMembership | null;
  url: string | null;
  /** Without `tierData` when the platform does not describe the member's tier. */
  tier: { tier?: string; tierData?: Tier } | null;
}

export const isMember = (status: string | null | undefined): status is 'Active' | 'Suspended' =>
  status === 'Active' || status === 'Suspended';

export const getMembershipStarted = createAction('rewards/GET_MEMBERSHIP_REWARD');
export const getMembershipSuccess = createAction<Membership>('rewards/GET_MEMBERSHIP_REWARD_SUCCESS');
export const getMembershipFailed = createAction<Failure>('rewards/GET_MEMBERSHIP_REWARD_FAILED');

/** Makes a new record every time: by that a tab view knows that it has to move, also to the index that was stored. */
const tabState = (routes: typeof rewardsTabs) => (index: number) => ({ payload: { index, routes } });

export const setCurrentTab = createAction('rewards/SET_CURRENT_TAB', (index: number, routes = rewardsTabs) =>
  tabState(routes)(index),
);
export const setToAllDealsScreen = createAction('rewards/SET_TO_ALLDEALS_SCREEN', () => tabState(dealsTabs)(0));
export const setPointHistoryTab = createAction('rewards/SET_POINT_HISTORY_TAB', tabState(pointHistoryTabs));

export const getDatePointsStarted = createAction('rewards/GET_MEMBERSHIP_POINTS');
export const getDatePointsSuccess = createAction<unknown>('rewards/GET_MEMBERSHIP_POINTS_SUCCESS');
export const getPointTransactionsStarted = createAction('rewards/GET_POINT_TRANSACTIONS');
export const getPointTransactionsSuccess = createAction<Record<'earned' | 'redeemed' | 'expired', PointsTransaction[]>>(
  'rewards/GET_POINT_TRANSACTIONS_SUCCESS',
);
export const getPointTransactionsFailed = createAction('rewards/GET_POINT_TRANSACTIONS_FAILED');

/** The history is missing while it loads, and after a failure. */
type RedemptionHistory = DateRange & { history?: PointsTransaction[] };

export const getRedemptionHistoryStarted = createAction<DateRange>('rewards/GET_REDEMPTION_HISTORY');
export const getRedemptionHistorySuccess = createAction<RedemptionHistory>('rewards/GET_REDEMPTION_HISTORY_SUCCESS');
export const getRedemptionHistoryFailed = createAction('rewards/GET_REDEMPTION_HISTORY_FAILED');

export const initialMembership = {
  TabState: { index: 0, routes: rewardsTabs },
  pointHistoryTabState: { index: 0, routes: pointHistoryTabs },
  tallixMembershipStatus: null as MembershipStatus | null,
  tallixMembershipDetails: null as Membership['details'],
  tallixMembershipUrl: null as Membership['url'],
  currentTier: null as Membership['tier'],
  isTallixLoading: false,
  isTallixError: false,
  isTallixEligible: false,
  tallixMembershipPoints: null as unknown,
  tallixMembershipEarnedPointsHistory: [] as PointsTransaction[],
  tallixMembershipRedeemedPointsHistory: [] as PointsTransaction[],
  tallixMembershipExpiredPointsHistory: [] as PointsTransaction[],
  redemptionHistory: null as RedemptionHistory | null,
};

export const membershipCases: RewardsCases = (on) =>
  on
    .addCase(getMembershipStarted, (state) => patch(state, { isTallixLoading: true, isTallixError: false }))
    .addCase(getMembershipSuccess, (state, { payload: { status, details, url, tier } }) =>
      patch(state, {
        isTallixLoading: false,
        isTallixError: false,
        isTallixEligible: true,
        tallixMembershipStatus: status,
        tallixMembershipDetails: details,
        tallixMembershipUrl: url,
        currentTier: tier,
      }),
    )
    .addCase(getMembershipFailed, (state) =>
      patch(state, {
        isTallixLoading: false,
        isTallixError: true,
        tallixMembershipStatus: null,
        tallixMembershipDetails: null,
        tallixMembershipUrl: null,
      }),
    )
    .addCase(setCurrentTab, (state, { payload }) => patch(state, { TabState: payload }))
    .addCase(setToAllDealsScreen, (state, { payload }) => patch(state, { TabState: payload }))
    .addCase(setPointHistoryTab, (state, { payload }) => patch(state, { pointHistoryTabState: payload }))
    .addCase(getDatePointsSuccess, (state, { payload }) => patch(state, { tallixMembershipPoints: payload }))
    .addCase(getPointTransactionsSuccess, (state, { payload: { earned, redeemed, expired } }) =>
      patch(state, {
        tallixMembershipEarnedPointsHistory: earned,
        tallixMembershipRedeemedPointsHistory: redeemed,
        tallixMembershipExpiredPointsHistory: expired,
      }),
    )
    .addCase(getRedemptionHistoryStarted, (state, { payload }) =>
      patch(state, { redemptionHistory: payload, isLoading: true, hasError: false }),
    )
    .addCase(getRedemptionHistorySuccess, (state, { payload }) =>
      patch(state, { redemptionHistory: payload, isLoading: false, hasError: false }),
    )
    .addCase(getRedemptionHistoryFailed, (state) => patch(state, { isLoading: false, hasError: true }));

export const availablePoints = ({ rewards }: RootState): number =>
  amountOf(rewards.rewards.tallixMembershipDetails?.available_points) ?? 0;
