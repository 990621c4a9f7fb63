import type { Amount, MobilePlanRecord, ProductList } from '@/services/types/mobileLines';

// What the back end says during the sign-up for a mobile plan, and what it is asked. Amounts are in ringgit.

export interface SignupProduct extends MobilePlanRecord {
  /** "Y" for the plans that are sold on the web page. */
  UltimatePlan?: string | null;
  ThumbnailUrl?: string;
  /** The page of its promotion. */
  Hyperlink?: string | null;
  // Of a device plan, whose `Category` is "DEVICEBUNDLE" and whose `PlanBanner` lists pictures, parted by ";".
  MemoryRam?: string | null;
  Battery?: string | null;
  FrontCamera?: string | null;
  RearCamera?: string | null;
  BundleOfferingId?: string;
  QuasorChildOfferingId?: string;
}

/** A type of plans: `image` stands for it on the landing, `banner` heads its list. */
export interface PlanTypeBanner {
  title: string;
  description?: string;
  image: string;
  banner: string;
}

export interface PromotionCard {
  name: string;
  desc: string;
  image: string;
  url: string;
}

export interface SignupCatalogue extends ProductList<SignupProduct> {
  PlanList: PlanTypeBanner[];
  PromotionCarouselDataTop?: PromotionCard[] | null;
}

export interface CustomerCheckRequest {
  IdValue: string | null;
  IdType: string | null;
  AcctProdType: 'SS';
  AcctProdFlag: 'Postpaid';
  TransactionType: '6';
  TransactionStatus: '1';
  SalesChannel: 'DoDiradApps';
  InflightFlag: 'N';
  StaffValidationCheck: 'YES';
  DeviceBundled: boolean;
  COP: boolean;
}

export interface CustomerValidityResult {
  Status?: string;
  AccountType?: string;
  /** "Y" when the customer has an account already. */
  ExistingCustomerFlag?: string;
  /** The number of the order. */
  TransactionID?: string;
  TotalAvailableLines?: number | string;
  TotalAvailableDeviceBundleLines?: number | string;
  bypassUpfrontPayment?: boolean;
}

export interface NumberSearch {
  /** Up to four digits that the number has to contain. */
  numPatterns: string;
  pageSize: number;
  /** The position of the page's first number, from 0. */
  startNum: number;
  numberCategory: string;
}

export interface NumberPage {
  pageInfo: { totalNum: number; startNum: number; pageSize: number };
  /** An entry without a number only holds a place. */
  number?: { number: string | null; skuCode: string | null }[] | null;
}

export interface NumberCheckRequest {
  IdValue?: string | null;
  IdType?: string | null;
  MSISDN: string;
  /** "Y" for a number that comes from another operator, "N" for a new one. */
  MNPProviderFlag?: 'Y' | 'N';
}

/** A mobile line that the customer has. */
export interface SubscribedPlan {
  MSISDN: string;
  ProdName: string;
  /** It may change to a device plan. */
  Eligibility: boolean;
  PlanUnderContract: boolean;
}

/** A device plan that such a line may change to. Its name is the `DisplayName` of the plan. */
export interface ChangeOfPlanOffering {
  OfferingName: string;
  BundleOfferingId: string;
  OfferingId: string;
  QuasorChildOfferingId: string;
  SubscriberId: string;
}

export interface PickUpSlaQuery {
  /** "1" to the doorstep, "2" to a branch. */
  DeliveryIDType: '1' | '2';
  PostCode?: string;
  BranchCode?: string;
}

export interface PickUpSla {
  SLADate: string;
  SLATime: string;
}

/** A line of the cart as the record takes it. */
export interface TransactionCartLine {
  /** 1 a new number, 2 one that the customer has. */
  RegistrationType: 1 | 2;
  MSISDN: string | null;
  /** Of a switched-in line: principal or supplementary. */
  LineType: 'P' | 'S' | null;
  AcctProdType?: string;
  AcctFlag?: string;
  ProductCode: string;
  ProductName?: string;
  MonthlyFee: Amount;
  SIMCode: string;
  ReservationStatus: 'TEMPORARY';
  OfferingId?: string;
  Category?: string;
  /** The operator that the number comes from. */
  DonrID?: string;
  ChildBundleOfferingId?: string;
  DeviceCode?: string;
  BundleOfferingId?: string;
  DevicePrice?: number;
}

export interface ChangePlanOrderRequest {
  PrimaryOfferingId?: string;
  SubscriberId?: string;
  MSISDN: string | null;
  TransactionID?: string;
  BundleOfferingId?: string;
  QuasorChildOfferingId?: string;
}
