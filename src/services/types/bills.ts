import type { AmountText, SystemName } from '@/services/types/accounts';

/** A part of a bill. The one titled "Total" is its sum. */
export interface BillAttributeItem {
  title: string;
  amount: AmountText;
  colorCode: string;
  /** Its share of the bill. */
  percentage: number;
}

/** A charge for a month in which the package changed, or for a part of it. */
export interface SubscriptionCharge {
  title: string;
  period: string;
  startDate: string;
  endDate: string;
  sliderType: 'half' | 'full';
  amount: AmountText;
}

export interface BillDetails {
  billAttribute: BillAttributeItem[];
  newSubscriptionDate: string;
  previousSubscriptionTitle: string;
  previousSubscription: SubscriptionCharge[];
  newSubscriptionTitle: string;
  newSubscription: SubscriptionCharge[];
}

/** What a bill is made of. */
export interface BillStatement {
  /** Ready to show. */
  billDate?: string;
  /** "NS": a new package began; "UP": the package changed. */
  billType?: string;
  billDetails?: BillDetails;
}

/** Names the account whose annual statements are asked for. */
export type AnnualStatementsQuery = {
  /** Encrypted. */
  billingAccountNo?: string;
  systemName: SystemName;
};

/** The document that sums up the bills of one year. */
export interface AnnualStatement {
  year: number | string;
  url?: string;
  billDate?: string;
}
