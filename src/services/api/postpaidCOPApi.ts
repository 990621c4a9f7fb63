import type { Answer, CapitalAnswer } from '@/services/answers';
import { get, post } from '@/services/operation';
import type { PlanOffer, ValidityCheck } from '@/services/types/mobileLines';

/** 5G postpaid change of plan. */
export const postpaidCOPApi = {
  request5GPlansRetrieve: post<Answer<{ PrimaryPlans?: PlanOffer[] }>, { msisdn: string; isContinue: string }>(
    'request5GPlansRetrieve',
  ),
  isUpgrade: post<{ status?: string; code?: number }>('isUpgrade'),
  checkCopValidity: post<CapitalAnswer<ValidityCheck>>('checkCopValidity'),
  checkRodiCopValidity: post<CapitalAnswer<ValidityCheck>>('checkRodiCopValidity'),
  calculateOneOffFee: post('calculateOneOffFee'),
  lockDeviceCOP: get('lockDeviceCOP'),
  unlockDevice: get('unlockDevice'),
  retrieveTransactionRecordCOP: post('retrieveTransactionRecordCOP'),
  updateTransactionRecordCOP: post('updateTransactionRecordCOP'),
  requestChangeOfPlan: post('requestChangeOfPlan'),
};
