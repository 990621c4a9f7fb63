import { createAction, createReducer } from '@reduxjs/toolkit';

import { type Failure, listOf } from '@/services/answers';
import type { ReportEligibility, ReportPage } from '@/services/types/rewards';
import type { RewardsCases } from '@/store/rewards/rewards';
import { patch } from '@/utils/patch';
import { asText } from '@/utils/text';

export const getReportEligibilityStarted = createAction('personalizedRewards/GET_REPORT_REWARD_ELIGIBILITY');
export const getReportEligibilitySuccess = createAction<ReportEligibility>(
  'personalizedRewards/GET_REPORT_REWARD_ELIGIBILITY_SUCCES',
);
export const getReportEligibilityFailed = createAction('personalizedRewards/GET_REPORT_REWARD_ELIGIBILITY_FAILED');
export const resetPersonalizedRewards = createAction('personalizedRewards/RESET_REPORT_REWARD_ELIGIBILITY');

const initialState = {
  isLoading: false,
  hasError: false,
  /** Invites the member to their report. Empty: there is none. */
  bannerUrl: '',
  bannerIds: [] as number[],
  /** Null: the answer named no period. */
  reportDateRange: '' as string | null,
};

/** The report of what a member got from the rewards programme. */
export const personalizedrewards = createReducer(initialState, (on) =>
  on
    .addCase(getReportEligibilityStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getReportEligibilitySuccess, (_state, { payload: { bannerUrl, bannerIds, reportDateRange } }) => ({
      isLoading: false,
      hasError: false,
      bannerUrl: asText(bannerUrl),
      bannerIds: listOf(bannerIds),
      reportDateRange: typeof reportDateRange === 'string' ? reportDateRange : null,
    }))
    .addCase(getReportEligibilityFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addCase(resetPersonalizedRewards, () => initialState),
);

export type Slide = ReportPage & { bannerId: number };

export const getReportPagesStarted = createAction('rewards/GET_PERSONALIZED_REWARD');
export const getReportPagesSuccess = createAction<Slide[]>('rewards/GET_PERSONALIZED_REWARD_SUCCESS');
export const getReportPagesFailed = createAction<Failure>('rewards/GET_PERSONALIZED_REWARD_FAILED');

/** The pages are not saved: they lie in the slice `rewards`. */
export const initialReportPages = {
  /** In the order of their arrival. */
  personalizedRewardsData: undefined as Slide[] | undefined,
  reportPagesLoad: 'idle' as 'idle' | 'loading' | 'failed',
};

export const reportPageCases: RewardsCases = (on) =>
  on
    .addCase(getReportPagesStarted, (state) => patch(state, { reportPagesLoad: 'loading' }))
    .addCase(getReportPagesSuccess, (state, { payload }) =>
      patch(state, { personalizedRewardsData: payload, reportPagesLoad: 'idle' }),
    )
    .addCase(getReportPagesFailed, (state) => patch(state, { reportPagesLoad: 'failed' }));
