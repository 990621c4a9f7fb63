import type { SavedMapAddress } from '@/services/types/premises';
import type { SavedInstallationAddress } from '@/utils/addresses';

/** The catalogue writes its amounts as numbers or as texts. */
export type Amount = string | number;

/** A plan of the catalogue. `planFee`, `tvPack` and `planFeaturesDesc` are lists as JSON texts. */
export interface HomePlan {
  planId: string;
  planName: string;
  displayName: string;
  displayNameDesc?: string;
  promotionIconUrl?: string;
  banner?: string;
  /** In months. */
  contract: Amount;
  planFee: string;
  tvPack?: string;
  planFeaturesDesc?: string;
  channel?: string;
  faq: string;
  tnc: string;
  privacyPolicy?: string;
  /** "N" and "T" are ordered on the plan's microsite. */
  orderable?: string;
  micrositeUrl?: string;
  productCategory?: string;
  planType?: string;
  planHybrid?: string;
  hsiOffer?: string;
  brandType?: string;
  custType?: string;
}

/** A way to buy a plan. The first is the plan alone. */
export interface PlanFeeOption {
  name: string;
  description?: string;
  /** Per month, the plan included. */
  price: Amount;
  originalPrice?: Amount;
  /** The option's own share of the price. */
  addonPrice?: Amount;
  addonName?: string;
  addonDescription?: string;
  deviceId?: string;
}

export interface PlanTvPackChoice {
  name: string;
  description?: string;
  price?: Amount;
  productId: string;
  icon?: string;
}

export interface HomePlanFeature {
  icon?: string;
  title?: string;
  desc?: string[];
}

/** An extra of a plan. Its group is "IDD" for a call plan, "TVPack" for a TV pack, and anything else for a device. */
export interface HomeAddonProduct {
  deviceOfferingGrp: string;
  deviceId?: string;
  packageId?: string;
  productId?: string;
  deviceName?: string;
  marketingName?: string;
  marketingDesc?: string;
  /** That of a call plan may read "RM 15". */
  monthlyRc?: Amount;
  icon?: string;
  itemSku?: string;
  /** Not the catalogue's: what the stock check said of a device. */
  stockAvailable?: string;
}

export interface SentTac {
  /** False when the number had all its codes for today. */
  FeFlag?: boolean;
  /** The beginning of the code, which the app shows by itself. */
  PrefixTac?: string;
}

export interface TacVerification {
  FeFlag?: boolean;
  /** "Tac verified" after a good code. */
  FeResponse?: string;
  JWTToken?: string;
}

export interface OrderedPlan {
  PlanID: string;
  PlanName: string;
  PlanFee: Amount;
  PromoCode?: string;
  PlanType?: string;
  PlanHybrid?: string;
  HsiOffer?: string;
  BrandType?: string;
  CustType?: string;
  WhatsIncluded?: string;
  Channels?: string;
  Channel?: string;
  PlanFeaturesDesc?: string;
}

export interface OrderedDevice {
  MarketingName?: string;
  MarketingDesc?: string;
  MonthlyRc?: Amount;
  DeviceName?: string;
  DeviceId?: string;
}

/** Empty without a call plan. */
export interface OrderedCallPlan {
  ProductID?: string;
  PlanId?: string;
  ProductName?: string;
  Price?: Amount;
}

export interface OrderedTvPack {
  ProductID?: string;
  ProductName?: string;
  Price?: Amount;
}

type Part = string | null | undefined;

export interface HomeOrderData {
  ProductDetails: OrderedPlan;
  SmartMapInstallationAddress: SavedMapAddress | null;
  InstallationAddress: SavedInstallationAddress | null;
  PersonalDetails: Record<'FullName' | 'IdType' | 'IdNumber' | 'Email' | 'CountryOfIssue' | 'DateOfBirth', Part> | null;
  Addons: {
    VoicePlan: { NationalPlan: object; InternationalPlan: OrderedCallPlan | null } | null;
    Devices: {
      SmartDevices: OrderedDevice[] | null;
      DeliveryDetails: { IsSameAsInstallationAddress: boolean; AlternateContactNumber: string };
    };
    EntertainmentPlan: OrderedTvPack | null;
  };
  // These come with the last step only.
  BillingAddress?: Record<
    'Unit' | 'Floor' | 'Block' | 'Building' | 'Street' | 'Section' | 'PostCode' | 'City' | 'State',
    Part
  >;
  PromoCode?: { Name: string; Applied: boolean };
  MonthlyTotal?: number | null;
  PreferredInstallationTime?: string;
}

/** The whole order so far: every step sends it anew. */
export interface HomeOrderRequest {
  MobileNumber: string;
  OrderId: string | null;
  ProductCategory: string;
  OrderProgress: 'START' | 'INSTALLATION ADDRESS' | 'PERSONAL DETAILS' | 'ADDONS' | 'SUBMITTED';
  OrderStatus: 'DRAFT';
  Data: HomeOrderData;
}

/** An order that was begun, as the back end keeps it. */
export interface HomeDraftOrder extends HomeOrderRequest {
  OrderId: string;
  UpdatedDate: string;
}

export interface HomeOrderKey {
  MobileNumber: string | null;
  OrderId: string | null;
}

export interface RatingStatus extends HomeOrderKey {
  FeedbackSubmission: boolean;
}

export type OrderRating = Record<
  | 'journey'
  | 'activity'
  | 'question'
  | 'mobile'
  | 'referenceId'
  | 'accountNo'
  | 'context'
  | 'name'
  | 'comment'
  | 'serviceId'
  | 'email',
  string | null
> & { rating: number; disableNES: boolean };
