import type { Answer, CapitalAnswer } from '@/services/answers';
import type { HttpResponse } from '@/services/exchange';
import { get, post } from '@/services/operation';
import type { RecordAnswer, RecordQuery, RecordUpdate } from '@/services/types/mobileCheckout';
import type {
  CustomerIdentity,
  PlanChangeOrder,
  PlanCheckTerms,
  PlanOffer,
  PlanPair,
  RodiCopFields,
  ValidityCheck,
} from '@/services/types/mobileLines';

/** 5G postpaid change of plan. */
export const postpaidCOPApi = {
  request5GPlansRetrieve: post<Answer<{ PrimaryPlans?: PlanOffer[] }>, { msisdn: string; isContinue: string }>(
    'request5GPlansRetrieve',
  ),
  isUpgrade: post<{ status?: string; code?: number }, PlanPair>('isUpgrade'),
  checkCopValidity: post<CapitalAnswer<ValidityCheck>, CustomerIdentity & PlanCheckTerms>('checkCopValidity'),
  checkRodiCopValidity: post<CapitalAnswer<ValidityCheck>, RodiCopFields & PlanCheckTerms>('checkRodiCopValidity'),
  calculateOneOffFee: post('calculateOneOffFee'),
  lockDeviceCOP: get<CapitalAnswer<string>, { TransactionID: string; skuCode: string }>('lockDeviceCOP'),
  unlockDevice: get<HttpResponse, { transactionId: string; skuCode: string }>('unlockDevice'),
  retrieveTransactionRecordCOP: post<RecordAnswer, RecordQuery>('retrieveTransactionRecordCOP'),
  updateTransactionRecordCOP: post<Answer, RecordUpdate>('updateTransactionRecordCOP'),
  requestChangeOfPlan: post<CapitalAnswer<string>, PlanChangeOrder>('requestChangeOfPlan'),
};
