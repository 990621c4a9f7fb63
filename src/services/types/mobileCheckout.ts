import type { CapitalAnswer } from '@/services/answers';
import type { Amount } from '@/services/types/mobileLines';
import type {
  CustomerOnFile,
  toBillingDetails,
  toDeliveryAddress,
  toFinalizeDetails,
  toPersonalDetails,
} from '@/utils/products/mobileOrder';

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

export interface BranchQuery {
  State: string | undefined;
  BranchType: string;
  Indicator: string;
}

/** A shop at which an order can be picked up. */
export interface BranchInfo {
  BranchCode: string;
  BranchName: string;
  BranchAddress: Record<'Address1' | 'Address2' | 'City' | 'State' | 'Postcode', string>;
  BranchOpeningHours: string;
  DeliverySla?: { slaDate: string; slaTime: string };
}

export interface DeliveryQuery {
  requestHeader: { eventName: string; shippingCarrierId: string };
  deliveryType: number;
  postcode: string | undefined;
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

/** One part of what an order costs at once. */
interface Charge {
  PaymentItemType: number;
  ProductCode?: string;
  OriginalAmount?: Amount | null;
  DiscountAmount: number;
  TaxAmount?: Amount | null;
  TaxCode?: string | null;
  TotalAmount: number;
  PenaltyFee?: Amount | null;
  isWaived?: boolean;
}

/** A line of an order as the record takes it. Each kind of order adds what describes its goods. */
export interface CartEntry {
  RegistrationType: number;
  MSISDN: string | null | undefined;
  LineType: string | null;
  ReservationStatus: string;
  OfferingId?: string;
  MonthlyFee?: Amount | null;
  Category?: string;
  Payment?: Charge[];
  SupplementaryLines?: CartEntry[];
}

export interface Doorstep {
  DeliveryAddress: ReturnType<typeof toDeliveryAddress>;
  Payment?: Charge[];
}

/** What the steps write into the record, each its own share. */
export interface RecordFields {
  Status?: number | string | null;
  LastStep?: RecordStep | '';
  AccountCode?: string;
  CartDetails?: CartEntry[];
  ProfileDetails?: {
    PersonalDetails: ReturnType<typeof toPersonalDetails>;
    BillingDetails: ReturnType<typeof toBillingDetails>;
  };
  DeliveryDetails?: {
    DeliveryMethod: 1 | 2;
    DoorstepDelivery?: Doorstep;
    SelfPickUp?: { PickupBranchCode?: string; PickupDate: string; PickupTime: string };
  };
  FinalizeDetails?: Partial<ReturnType<typeof toFinalizeDetails>>;
}

export interface RecordUpdate extends RecordQuery, RecordFields {
  OperationType: 'UPDATE' | 'CANCEL';
}

/** Asks what a saved cart costs at once. The sign-up names its products bare, the other orders each in a record. */
export interface PriceQuery<Product> {
  TransactionId: string | null | undefined;
  LastStep: RecordStep | 'CANCEL' | null;
  ProductCodes: Product[];
  BypassUpfrontPayment: boolean | undefined;
  PaymentItemType: number;
  PlanType: string | null | undefined;
  IdType: string | null;
  MnpType: string | null | undefined;
}

export interface OrderPriceQuery extends PriceQuery<{ code: string }> {
  Flow: string;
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
