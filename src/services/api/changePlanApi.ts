/*
 * Covers a change of plan from eligibility and plan list to lead or order. Several answers are
 * declared without a wrapper, and where the type is just object, the body's fields cannot be read
 * without narrowing.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';
import type {
  ChangePlanLead,
  ChangePlanLeadAnswer,
  EligibilityQuery,
  PlanListQuery,
  PlanOrder,
  PlanOrderAnswer,
  PlanRecord,
  TruckRollQuery,
} from '@/services/types/changePlan';

/** Home broadband change of plan. */
export const changePlanApi = {
  checkEligibleChangePlan: get<object, EligibilityQuery>('checkEligibleChangePlan'),
  checkEligibleForSpeedUpgrade: get('checkEligibleForSpeedUpgrade'),
  /** Answers 202 when nobody has to come. */
  getTruckRollStatus: get<object, TruckRollQuery>('getTruckRollStatus'),
  getChangePlanProductList: get<PlanRecord[], PlanListQuery>('getChangePlanProductList'),
  // Uses the same endpoint name, query and record type as getChangePlanProductList but sends
  // through getAssessment, so a change to either query or record type affects both.
  getChangePlanProductListAssessment: (query: PlanListQuery) =>
    httpService.getAssessment<PlanRecord[]>(endpoints.getChangePlanProductList, query),
  getChangePlanProducts: post('getChangePlanProducts'),
  requestChangePlanCreateOder: post<ChangePlanLeadAnswer, ChangePlanLead>('requestChangePlanCreateOder'),
  submitOrderableChangePlan: post<PlanOrderAnswer, PlanOrder>('submitOrderableChangePlan'),
};
