import { endpoints } from '@/config/endpoints';
import type { Query } from '@/services/exchange';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';

/** Home broadband change of plan. */
export const changePlanApi = {
  checkEligibleChangePlan: get('checkEligibleChangePlan'),
  checkEligibleForSpeedUpgrade: get('checkEligibleForSpeedUpgrade'),
  getTruckRollStatus: get('getTruckRollStatus'),
  getChangePlanProductList: get('getChangePlanProductList'),
  getChangePlanProductListAssessment: (query: Query) =>
    httpService.getAssessment<unknown[]>(endpoints.getChangePlanProductList, query),
  getChangePlanProducts: post('getChangePlanProducts'),
  requestChangePlanCreateOder: post('requestChangePlanCreateOder'),
  submitOrderableChangePlan: post('submitOrderableChangePlan'),
};
