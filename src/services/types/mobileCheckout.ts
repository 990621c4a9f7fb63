import type { CapitalAnswer } from '@/services/answers';
import type { Amount } from '@/services/types/mobileLines';
import type { CustomerOnFile, toBillingDetails } from '@/utils/products/mobileOrder';

// What the checkouts of a sign-up and of an existing customer's order get from the back end. Amounts are in ringgit.

export interface PersonalDetailsQuery {
  IdType: string | null;
  IdValue: string | null | undefined;
  ProductClassifier: 'ZELVOMOBILE';
}

/** What a foreigner leaves for each line. */
export interface Deposit {
  Description?: string;
  DepositFee?: Amount;
  TaxCode?: string;
}

export interface PersonalDetails extends CustomerOnFile {
  Deposit?: Deposit;
  /** Only a customer whom the mobile system knows has one. */
  OrbelPrimaryCustomerIDType?: string;
  OrbelCustomerIDNumber?: string;
  OrbelGender?: string;
  BillingAccount?: Record<'AddressLine1' | 'AddressLine2' | 'City' | 'Country' | 'PostalCode' | 'State', string>;
}

/** A shop at which an order can be picked up. */
export interface BranchInfo {
  BranchCode: string;
  BranchName: string;
  BranchAddress: Record<'Address1' | 'Address2' | 'City' | 'State' | 'Postcode', string>;
  BranchOpeningHours: string;
  DeliverySla?: { slaDate: string; slaTime: string };
}

/** What the courier says of a postcode that it serves. Only that there is an answer counts. */
export type DeliveryInfo = Record<string, unknown>;

/** "CS" is the cart, "RP" the profile, "DEL" the delivery; "FO-1" makes the order final, and "FO" rates it. */
export type RecordStep = 'CS' | 'RP' | 'DEL' | 'FO-1' | 'FO';

export interface PaymentEntry {
  TotalAmount?: Amount | null;
}

export interface RecordQuery {
  TransactionID: string | null | undefined;
  IdValue: string | null | undefined;
}

/** What the back end has saved of an order. */
export interface TransactionRecord {
  AccountCode?: string | null;
  CustomerDetails?: { CustomerName?: string; ContactMobileNumber?: string; ContactEmail?: string };
  BillingDetails?: ReturnType<typeof toBillingDetails>;
  /** The first payment of the first entry has the total of the whole order. */
  CartDetails?: { Payment?: PaymentEntry[] }[];
}

export type RecordAnswer = CapitalAnswer<TransactionRecord | null>;
