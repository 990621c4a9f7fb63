import type { Answer, EitherAnswer } from '@/services/answers';
import { get, getOwned, post } from '@/services/operation';
import type { BillingRecord, BillingRequest } from '@/services/types/accounts';
import type { AnnualStatement, AnnualStatementsQuery, BillStatement } from '@/services/types/bills';

/** Bills, bill documents, e-bill details, yearly summary. */
export const billingApi = {
  getBillings: post<EitherAnswer<BillingRecord>, BillingRequest>('getBillings'),
  getBillingsV5: post<EitherAnswer<BillingRecord>, BillingRequest>('getBillingsV5'),
  getBillDownload: post('getBillDownload'),
  getTabroAccountDetail: getOwned('getTabroAccountDetail'),
  getTabroAccountDetailV3: post<Answer<BillStatement>, { billAccountNo?: string; billDate: string }>(
    'getTabroAccountDetailV3',
  ),
  getYearlyBillSummary: get<Answer<AnnualStatement>, AnnualStatementsQuery & { billYear: number }>(
    'getYearlyBillSummary',
  ),
};
