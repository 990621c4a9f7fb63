/*
 * Asks the rewards service about the customer's report and stores the `response` part of its
 * answer, through the shared `request` helper.
 */
import { rewardsApi } from '@/services/api/rewardsApi';
import {
  getReportEligibilityFailed,
  getReportEligibilityStarted,
  getReportEligibilitySuccess,
} from '@/store/persist/personalizedrewards';
import { request } from '@/store/request';

/** Loads whether the customer has a report to read. */
export const getReportEligibility = request({
  start: getReportEligibilityStarted,
  send: () => rewardsApi.getReportEligibility({}),
  // An answer without a `response` counts as failed, so `done` below can rely on having one.
  test: ({ response }) => Boolean(response),
  done: ({ response }) => getReportEligibilitySuccess(response),
  // The reason for the failure is dropped.
  failed: () => getReportEligibilityFailed(),
});
