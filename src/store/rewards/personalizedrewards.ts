import { createAction, createReducer } from '@reduxjs/toolkit';

import type { ReportEligibility } from '@/services/api/rewardsApi';
import { patch } from '@/utils/patch';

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
  reportDateRange: '',
};

/** The report of what a member got from the rewards programme. */
export const personalizedrewards = createReducer(initialState, (on) =>
  on
    .addCase(getReportEligibilityStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getReportEligibilitySuccess, (_state, { payload: { bannerUrl, bannerIds, reportDateRange } }) => ({
      isLoading: false,
      hasError: false,
      bannerUrl,
      bannerIds,
      reportDateRange,
    }))
    .addCase(getReportEligibilityFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addCase(resetPersonalizedRewards, () => initialState),
);
