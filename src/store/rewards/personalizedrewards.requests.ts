import { rewardsApi } from '@/services/api/rewardsApi';
import { stateNow } from '@/store/getStore';
import { isStillFor, request } from '@/store/request';
import { noMember, queryMembership } from '@/store/rewards/membership.requests';
import {
  getReportEligibilityFailed,
  getReportEligibilityStarted,
  getReportEligibilitySuccess,
  getReportPagesFailed,
  getReportPagesStarted,
  getReportPagesSuccess,
  resetPersonalizedRewards,
  type Slide,
} from '@/store/rewards/personalizedrewards';
import type { AppThunk } from '@/store/store';

/** Loads whether a member has a report to read. */
const getReportEligibility = request({
  start: getReportEligibilityStarted,
  send: (customerId: number) => rewardsApi.getReportEligibility({ customerId }),
  test: ({ response }) => Boolean(response),
  done: ({ response }) => getReportEligibilitySuccess(response),
  failed: () => getReportEligibilityFailed(),
});

/** What Home shows of the rewards. Only the membership tells by which id the report goes. */
export const getMembershipAndReport = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  await dispatch(queryMembership());
  if (!isStillFor(before, getState())) return;
  const { memberId } = getState().persist.points;
  if (memberId) await dispatch(getReportEligibility(memberId));
  else dispatch(resetPersonalizedRewards());
};

/** Loads all pages of the report, or none. */
export const getPersonalizedReward = request({
  start: getReportPagesStarted,
  async send(customerId: number | undefined) {
    if (!customerId) throw noMember;
    const { bannerIds } = stateNow().persist.personalizedrewards;
    const arrived: Slide[] = [];
    await Promise.all(
      bannerIds.map(async (bannerId) => {
        const page = await rewardsApi.getPersonalizedReward({ pageId: bannerId, customerId });
        if (page) arrived.push({ ...page, bannerId });
      }),
    );
    return arrived.length === bannerIds.length ? arrived : undefined;
  },
  test: () => true,
  done: getReportPagesSuccess,
  failed: getReportPagesFailed,
  isLatestOnly: true,
});
