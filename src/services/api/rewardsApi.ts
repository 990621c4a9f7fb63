import { endpoints } from '@/config/endpoints';
import type { Answer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';

/** The personal report that a member may read; without a banner there is none. */
export interface ReportEligibility {
  bannerUrl: string;
  bannerIds: number[];
  reportDateRange: string;
}

/** Loyalty rewards, points, catalogue, 24-hour rebate. */
export const rewardsApi = {
  getInAppRewards: get('getInAppRewards'),
  getMyRewards: post('getMyRewards'),
  requestRedeemReward: post('requestRedeemReward'),
  requestDeleteReward: post('requestDeleteReward'),
  getMembershipReward: post('getMembershipReward'),
  getPoints: post('getPoints'),
  getPointsTransactions: post('getPointsTransactions'),
  getTallixCatalogue: post('getTallixCatalogue'),
  getTallixRewardsItems: post('getTallixRewardsItems'),
  getTallixRewardsItemById: post('getTallixRewardsItemById'),
  getPromotionRewardsItems: post('getPromotionRewardsItems'),
  getRedeemItem: post('getRedeemItem'),
  getTallixCustomerBills: post('getTallixCustomerBills'),
  getTallixMyRewards: post('getTallixMyRewards'),
  updateRewardsItem: post('updateRewardsItem'),
  getReportEligibility: get<Answer<ReportEligibility>, { customerId?: string }>('getReportEligibility'),
  getPersonalizedReward: get('getPersonalizedReward'),
  checkEligible24HourRebate: get('checkEligibilityRebate24Hour'),
  claimRebate24Hour: (body: unknown) => httpService.postNoResponse(endpoints.claimRebate24Hour, body),
  claimRebate24HourV3: post('claimRebate24HourV3'),
};
