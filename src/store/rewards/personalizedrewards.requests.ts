import { rewardsApi } from '@/services/api/rewardsApi';
import { request } from '@/store/request';
import {
  getReportEligibilityFailed,
  getReportEligibilityStarted,
  getReportEligibilitySuccess,
} from '@/store/rewards/personalizedrewards';

/** Loads whether the customer has a report to read. */
export const getReportEligibility = request({
  start: getReportEligibilityStarted,
  send: () => rewardsApi.getReportEligibility({}),
  test: ({ response }) => Boolean(response),
  done: ({ response }) => getReportEligibilitySuccess(response),
  failed: () => getReportEligibilityFailed(),
});
