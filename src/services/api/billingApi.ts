import type { BillingRecord, BillingRequest } from '@/services/accountTypes';
import type { EitherAnswer } from '@/services/answers';
import { get, getOwned, post } from '@/services/operation';

/** Bills, bill documents, e-bill details, yearly summary. */
export const billingApi = {
  getBillings: post<EitherAnswer<BillingRecord>, BillingRequest>('getBillings'),
  getBillingsV5: post<EitherAnswer<BillingRecord>, BillingRequest>('getBillingsV5'),
  getBillDownload: post('getBillDownload'),
  getTabroAccountDetail: getOwned('getTabroAccountDetail'),
  getTabroAccountDetailV3: post('getTabroAccountDetailV3'),
  getYearlyBillSummary: get('getYearlyBillSummary'),
};
