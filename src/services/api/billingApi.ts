import type { Answer, EitherAnswer } from '@/services/answers';
import { get, getOwned, post } from '@/services/operation';
import type { AmountText, BillingRecord, BillingRequest } from '@/services/types/accounts';

/** A part of a bill. The one titled "Total" is its sum. */
export interface BillAttribute {
  title: string;
  amount: AmountText;
  colorCode: string;
  /** Its share of the bill. */
  percentage: number;
}

/** A charge for a part of a month in which the package changed. */
export interface SubscriptionCharge {
  title: string;
  period: string;
  startDate: string;
  endDate: string;
  sliderType: 'half' | 'full';
  amount: AmountText;
}

/** What a bill is made of. */
export interface BillStatement {
  billDate: string;
  /** "NS": a new package began; "UP": the package changed. */
  billType: string;
  billDetails: {
    billAttribute: BillAttribute[];
    newSubscriptionDate: string;
    previousSubscriptionTitle: string;
    previousSubscription: SubscriptionCharge[];
    newSubscriptionTitle: string;
    newSubscription: SubscriptionCharge[];
  };
}

/** Bills, bill documents, e-bill details, yearly summary. */
export const billingApi = {
  getBillings: post<EitherAnswer<BillingRecord>, BillingRequest>('getBillings'),
  getBillingsV5: post<EitherAnswer<BillingRecord>, BillingRequest>('getBillingsV5'),
  getBillDownload: post('getBillDownload'),
  getTabroAccountDetail: getOwned('getTabroAccountDetail'),
  getTabroAccountDetailV3: post<Answer<BillStatement>, { billAccountNo: string; billDate: string }>(
    'getTabroAccountDetailV3',
  ),
  getYearlyBillSummary: get('getYearlyBillSummary'),
};
