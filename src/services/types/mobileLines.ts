// What the back end says of mobile plans, devices and numbers, and what it is asked. Only the fields that the app reads.

/** Ringgit, as a number or as its text. */
export type Amount = number | string;

/** A plan of a catalogue. */
export interface MobilePlanRecord {
  /** What a line with this plan has as its `ProdCode`. */
  OfferingId: string;
  ProductCode: string;
  /** Of a promotional product: the `ProductCode` of the plan that it is the offer for. */
  OriginalProductCode?: string;
  /** Of a device plan: the device's stock-keeping code. */
  PlanCode?: string;
  PlanName: string;
  OfferingName?: string;
  DisplayName: string;
  Category: string;
  AccProdType?: string;
  AcctFlag?: string;
  PlanFee: Amount;
  MonthlyFee: Amount;
  /** The monthly fee without a promotion. */
  OriginalFee?: Amount | null;
  UpfrontFee: Amount;
  PlanTax?: Amount;
  PlanTaxCode?: string;
  /** Set for the plan that supplementary lines get. */
  SuppRelation?: string | null;
  /** Set for a plan that can head a group of lines. */
  GroupOffering?: string | null;
  /** A list of `PlanFeature` as JSON. */
  PlanFeaturesDesc: string;
  /** The table of add-ons as JSON. */
  AddOn?: string | null;
  PlanBanner?: string;
  PlanTag?: string | null;
  PlanTagline?: string;
  Faq?: string;
  Tnc?: string;
  DevicePrice?: Amount | null;
  Colour?: string | null;
  MemoryRom?: string | null;
}

export interface ProductList<Product = MobilePlanRecord> {
  DisplayProduct: Product[];
  PromotionalProduct: Product[];
}

/** A plan that a line may change to. */
export interface PlanOffer {
  OfferingId: string;
  SubscriberId: string;
}

export type OfferedPlan = MobilePlanRecord & PlanOffer;

export interface AddOnOffer {
  AcctResCode: string;
  PlanName: string;
  PlanDescription: string;
  PlanPrice: Amount;
  PlanCategory: string;
  OfferingId: string;
}

/** A device that a line may buy. Its `OfferingId` is the `id` of the device's specification. */
export type DeviceAddOnOffer = AddOnOffer;

/** A line of the mobile system, or the number of any other. */
export type AddOnOfferingsQuery =
  { SubscriberId?: string; PrimaryOfferingId?: string; GroupOfferingId?: string } | { msisdn: string };

/** What a line may buy besides its plan. */
export interface AddOnOfferings {
  TopupDetails?: AddOnOffer[];
  /** For all lines of its group together. */
  GroupDetails?: AddOnOffer[];
  DeviceDetails?: DeviceAddOnOffer[];
}

/** One variant of a model: a colour, a capacity and a contract. */
export interface DeviceInfo {
  id: string;
  skucode: string;
  name: string;
  brand: string;
  model: string;
  storageSize: string;
  color: string;
  colorCode: string;
  /** Months. */
  contractDuration: number | string;
  upfront: Amount;
  price: Amount;
  rrpPrice: Amount;
  taxAmount: Amount;
  taxCode: string;
  imageUrl_1?: string;
  display?: string;
  dimension?: string;
  processor?: string;
  memory?: string;
  rearCamera?: string;
  frontCamera?: string;
  battery?: string;
  operatingSystem?: string;
  desc?: string;
}

export interface DeviceSpecification {
  DeviceInfo: DeviceInfo;
  ImageList?: { url: string }[] | null;
}

/** It has no envelope. */
export interface DeviceSpecificationAnswer {
  RetrieveDeviceSpecification?: DeviceSpecification[] | null;
  code?: number;
}

export interface PenaltyFeeRequest {
  subscriberId: string;
  delOfferings: { offeringId: string; offeringInstId: string; expireDate: string };
}

/** What it costs to end a device's contract early. */
export interface PenaltyFee {
  /** `amount` is in sen. */
  penaltyFeeItems?: { pricingItems?: { amount?: Amount }[] }[] | null;
}

export interface DeviceOrderRequest {
  SubscriberId: string | undefined;
  MSISDN: string;
  OfferingId: string;
  TransactionID: string;
}

export interface DeviceRemovalRequest {
  SubscriberId: string;
  MSISDN: string;
  OfferingId: string;
  OfferingInstId: string;
}

/** Whether a customer may order, and how much. A yes opens the order's transaction. Each check fills its own share. */
export interface ValidityCheck {
  Status?: string;
  TransactionID?: string;
  AccountInfo?: { AcctStatus?: string };
  bypassUpfrontPayment?: boolean;
  /** The most lines that one identity may have. */
  TotalLines?: number | string;
  TotalAvailableLines?: number | string;
  /** The most devices that the customer may have; the next two say how many they have. */
  TotalAvailableDeviceBundleLines?: number;
  TotalSubscribedDeviceAddOn?: number;
  TotalDeviceBundle?: number;
  EligibleCOP?: boolean;
  PaymentRequired?: boolean;
  errorMsg?: string;
}

/** Names a line where its change of plan is checked. */
export interface RodiCopFields {
  IdType?: string;
  IdValue?: string;
  BillingAccountNo?: string;
  SystemName?: string;
  CustomerAccountNo?: string;
  BillingAccountId?: string;
  ServiceId: string;
}

export interface CustomerIdentity {
  IdType?: string | null;
  IdValue?: string | null;
}

/** What the checks before a change of plan and before added lines say, besides whom they are about. */
export interface PlanCheckTerms {
  AcctProdType: string;
  AcctProdFlag: string;
  TransactionType: string;
  TransactionStatus: string;
  SalesChannel: string;
  InflightFlag: string;
  StaffValidationCheck: string;
  AffiliateId: null;
  COP: boolean;
}

/** The same before a device is added to a line. */
export interface DeviceCheckTerms extends Omit<PlanCheckTerms, 'SalesChannel' | 'AffiliateId'> {
  DeviceBundled: boolean;
}

export interface PlanChangeOrder {
  TransactionID: string;
  CustomerId: string | undefined;
  AccountId: string | undefined;
  SubscriberId: string | undefined;
  MSISDN: string | null;
  /** The plan that the line has. */
  PrimaryOfferingId: string | undefined;
  PreviousSimPlanName: string | undefined;
  OfferingId: string;
  /** The new plan is one for a group. */
  PlanCIndicator: boolean;
  /** The line is a member of the group `GroupId`. */
  SuppIndicator: boolean;
  GroupId: string | undefined;
}

/** The plan that a line has, and the one that it wants. */
export interface PlanPair {
  PrimaryOfferingId: string;
  OfferingId: string;
}

export interface NumberQuery {
  /** Up to four digits that the number has to contain. */
  NumPatterns?: string;
  SearchString: string;
  NumberQuantity: string;
  /** The page, from 0. */
  startNum: number;
  NumberCategory: string;
}

export interface AvailableNumbers {
  TotalNumbers: number;
  AvailableNumbers?: { Number: string | null; SkuCode: string | null }[] | null;
}

export interface ReservationRequest {
  MSISDN: string;
  OperationType: 'RESERVE' | 'UNRESERVE';
  /** The transaction for which the number is held. */
  SessionID?: string;
  SkuCode?: string | null;
}

export interface Reservation {
  /** "Item is Locked" or "Item is Unlocked". */
  Status?: string;
  TelcoName?: string;
}

export interface PortInRequest {
  IdValue: string | null;
  IdType: string | null;
  MSISDN: string;
  MNPProviderFlag: 'Y';
}

/** Whether a number can be brought over, and from which operator. */
export interface PortInStatus {
  Status?: string;
  TelcoName?: string;
}

export interface AddMemberRequest {
  subscriberId?: string;
  groupId?: string;
  billingAccountId?: string;
  offeringId?: string;
  /** The transaction, whose record names the lines. */
  externalOrderId: string | null;
}
