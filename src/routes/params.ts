import type { FaqEntry } from '@/config/support/faqs';
import type { SavedInstallationAddress } from '@/utils/addresses';
import type { PointsUse, SubscribedAddon } from '@/utils/products/addOns';
import type { CustomerBill, RewardsItem } from '@/utils/products/rewards';
import type {
  CheckedApp,
  CurrentNetflixPlan,
  NetflixPlan,
  StreamingAppEntitlement,
  StreamingAppOffer,
} from '@/utils/products/streamingApps';

/** The parameters of every route of the stack. A feature types those of its routes. */
export interface StackParams {
  // core
  PdfView: { uri: string; cache?: boolean; caption?: string; onPress?: () => void };
  DeepLinkPark: undefined;

  // identity
  About: undefined;
  ProfileValidation: undefined;
  ValidationTip: { selection: string } | undefined;
  Login: undefined;
  Relogin: 'TOKEN_INVALID' | 'ID_REMOVED';
  GetStarted: { nextScreen?: RouteName; originalProductCode?: string; fromWeb?: string | true } | undefined;
  SetQuickLinks: undefined;
  Selfio: undefined;
  Secret: undefined;

  // messages
  Inbox: undefined;
  InboxDetails: { campaignId: string } | undefined;

  // accounts
  AccountScreen: undefined;
  /** Shows the current account. */
  AccountSummary: undefined;
  /** Shows the current service. "HomeScreen": on the way to its streaming apps. */
  AccountDetails: { test?: string } | 'HomeScreen' | undefined;
  AccountEdit: undefined;
  AccountEditAddress: undefined;
  BillingProfileOtpVerifyCode: undefined;
  AccountAdd: { nonOwnerAccountNo?: string } | undefined;
  AccountVerify: undefined;
  AccountSuccess: undefined;
  SetFavouriteAccount: undefined;
  /** The texts of a price and a speed point to a plan. */
  AccountChangePlan: { planPrice?: string; planSpeedCategory?: string } | undefined;
  AccountChangePlanContract: undefined;
  changeSubscribePlan: undefined;
  ChangePlanList: undefined;
  ChangePlanDetail: undefined;
  ReviewChangePlanHome: undefined;
  OrderableChangePlanStatus: undefined;
  SelectService: { title?: string } | undefined;
  ChangePlanListAssessment: undefined;
  ChangePlanDetailAssessment: { id: string };
  InternetUsage: undefined;
  AccountList: undefined;

  // bills
  /** Shows the current account, as does the next. */
  Transactions: undefined;
  BillingHistoryDetails: undefined;
  Receipt: {
    paymentStatus: {
      ReceiptNumber?: string;
      PaymentAmount?: string;
      AccountNo?: string;
      TransactionDatetime?: string;
      PaymentMode?: string;
    };
  };
  BillSummary: undefined;
  SelectTabroAccount: { title?: string } | undefined;

  // payments
  /** `deeplinkParam` opens it on "For Anyone"; the others say where its home button leads. Links bring them as texts. */
  PayScreen: Partial<Record<'deeplinkParam' | 'fromHome' | 'fromSummary', boolean | string>> | undefined;
  PayNonOwnerVerificationScreen: undefined;
  PayNonOwnerHistory: undefined;
  /** These three work on the payment that was created last. */
  PaymentGatewayIpay88Screen: undefined;
  PaymentGatewayVemuScreen: undefined;
  PaymentStatusScreen: undefined;
  VerdoReceiptContainer: undefined;
  VerdoPaymentContainer: undefined;
  AccountAutopay: undefined;
  AccountAutopayIpay88: undefined;
  /** How far the account is with autopay. */
  ManageAutopay: string | undefined;

  // offers
  /** Shows the selected offer. A link names one: by its category in `type`, or the free box by `fromWeb` "go". */
  SpecialOffer: { fromWeb?: string | true; type?: string } | undefined;
  FreeZpb: StackParams['SpecialOffer'];
  FunAtZelvo: undefined;
  FunAtZelvoDetail: undefined;
  CampaignWebView: undefined;
  /** "ostraHome": the game of home broadband; else that of mobile. */
  ScratchAndWin: { navFrom?: string } | undefined;

  // rewards
  /** `rewardsItem` is a promotion of Home: its `code` is the id of a highlighted item, which opens. */
  RewardsScreen: { rewardsItem?: { code?: string }; cat?: unknown; fromStory?: unknown } | undefined;
  /** Shows `rewardsItem`, or fetches the item whose id is `paramFromWeb`. `accountData` is the bill for a rebate. */
  RewardsDetailsScreen:
    | { rewardsItem?: RewardsItem; viewOnly?: boolean; accountData?: CustomerBill; paramFromWeb?: number | string }
    | undefined;
  SelectAccountScreen: { rewardsItem: RewardsItem };
  /** The name of a category; all items without one. */
  BrowseRewards: { typeName?: string } | undefined;
  MemberDetails1: undefined;
  OverviewRewards: undefined;
  MyRewards: undefined;
  RewardDetails: undefined;
  MyRewardCards: undefined;
  RewardsFilter: undefined;
  Redemption24Hours: undefined;
  ClaimRebate: undefined;
  NoRebateAvailable: undefined;
  RebateSuccess: { referenceNumber: number | string };
  SpinTheWheel: undefined;
  PersonalizedRewardsStory: undefined;
  FilterTransactionCalendar: undefined;
  MyRewardsFilter: undefined;

  // activity
  Activity: undefined;
  ActivityFilter: undefined;
  /** These show the entry that was opened on the list. */
  ActivityRequestDetail: { title: string; status: string };
  ActivitySummaryDeviceAddonOrder: { status: string };
  ActivitySummary: undefined;
  ActivityDetails: undefined;
  ActivityRequestStatusUpdate: undefined;
  ServiceRequestDetail: undefined;
  TechnicianTracking: undefined;
  ActivityHomeOrder: undefined;
  ActivityHomeOrderStatus: undefined;
  ActivityDetailsDeviceAddonOrder: undefined;
  ChangeAppointmentSelectDate: undefined;

  // mobileLines
  /** These all work on the current service, or on the order that runs for it. */
  AccountTopup: undefined;
  Prihatin: undefined;
  PostpaidChangePlan: undefined;
  ChangePlanDetails: undefined;
  ReviewChangePlan: undefined;
  ConfirmationChangePlan: undefined;
  VerdoUserAgreement: undefined;
  UpdateDeliveryAddress: undefined;
  OptionSupplementaryNumber: undefined;
  ReserveSupplementaryNumber: undefined;
  ListSupplementaryNumber: undefined;
  SimCardReplacementAddress: undefined;
  SimCardReplacement: undefined;
  SimCardReplacementStatus: undefined;
  /** The reference of the request. */
  FRELConfirmation: { frelId: string };
  DeviceAddOnRegistration: undefined;
  DeviceTab: undefined;
  DeviceDetails: undefined;

  // mobileSignUp
  /** Opened from a web page, it goes on to the Ultimate plans. */
  zelvoMobileMain: { fromWeb?: string | true } | undefined;
  /** "Ultimate", "Value" or "Device": the plans to show while no type is set. */
  PlanList: { fromWeb?: string | true } | undefined;
  /** Shows the plan with this code, else the selected one. */
  PlanDetails: { originalProductCode?: string } | undefined;
  ReferralForm: undefined;
  ShareMoment: undefined;
  /** These work on the plan that is being bought, and on the cart. */
  TypeOfPurchase: undefined;
  OstraNewStackWeb: undefined;
  SwitchToZelvo: undefined;
  SwitchToZelvoDeviceBundle: undefined;
  /** `isFromDeviceBundle`: the lines are switched in on the way to a device plan, and keep their plan. */
  ManagePlanOstra: { isFromDeviceBundle?: boolean } | undefined;
  ManageYourLine: undefined;
  ChangePlan: undefined;
  OstraUserAgreement: undefined;
  Registeration: undefined;

  // broadbandSignUp
  /** `fromWeb` is the id of a plan, whose details open. */
  zelvoHomeMain: { fromWeb?: string } | undefined;
  zelvoHomeDetail: StackParams['zelvoHomeMain'];
  zelvoHomePlanDetails: undefined;
  ExistingPlans: undefined;
  /** What was typed in the search for a location. */
  SearchAddress: { searchText?: string | null } | undefined;
  SearchLocation: undefined;
  SelectHouse: undefined;
  GeoLocation: undefined;
  CheckCoverage: undefined;
  /** The typed address is stored only with `fromNearbyHouseScreen`. Links bring it as a text. */
  zelvoHomeDeliveryAddress: { fromNearbyHouseScreen?: boolean | string } | undefined;
  zelvoHomeDraftOrder: { draftInstallationAddress?: SavedInstallationAddress } | undefined;
  zelvoHomeCustomerProfile: undefined;
  zelvoHomeOtpEnterMobile: undefined;
  zelvoHomeOtpVerifyCode: undefined;
  zelvoHomeAddOn: undefined;
  IddPlanList: undefined;
  SelectSmartDevice: undefined;
  SelectTvPackPlan: undefined;
  zelvoHomeReviewOrder: undefined;
  zelvoHomeInstallationTime: undefined;
  zelvoHomeOrderSubmitted: undefined;
  zelvoHomeSurveySubmitted: undefined;

  // addOns
  SubscriptionDetails: { params: SubscribedAddon };
  /** These work on the selected offer, and on as much of its order as has been put together. */
  AddOnServices2: undefined;
  AddOnProduct2: undefined;
  AddonProductDetails2: undefined;
  AddOnCheckout2: undefined;
  AddOnAddressForm2: undefined;
  RewardPointSlider: undefined;
  ChangeAppointmentSelectDateAddon: undefined;
  /** `arg` is what was submitted; an order to a new address comes without it. */
  AddOnOrderStatus: PointsUse & { arg?: { contactNo?: string; billingContactNo?: string } };
  /** These three work on the current service, as do the requests below. */
  TvpackList: undefined;
  TvpackReviewOrder: undefined;
  TvpackStatus: undefined;
  /** The name of the pack that is ordered with the free box. */
  TvPackFreeZpbReviewOrder: { tvpack?: string } | undefined;
  TvPackFreeZpbStatus: { tvpack: string };
  FrelVuxForm: undefined;
  FrelConsent: undefined;
  FrelCloudGaming: undefined;
  FrelReviewOrder: { referenceNo?: string };
  /**
   * The customer's fibre accounts to pick from: all, those whose streaming apps wait for activation, or one to move.
   * `nextScreen` works on the one that was picked, and gets the other texts.
   */
  HomeServices:
    | {
        title?: string;
        isTvAppsActivation?: boolean;
        isMovingHome?: boolean;
        nextScreen?: RouteName;
        planPrice?: string;
        planSpeedCategory?: string;
      }
    | undefined;
  HomeServicesAccountSummary: { title?: string } | undefined;
  ZRVUX: undefined;

  // entertainment
  /** These all work on the current service. */
  MainEntertainment: undefined;
  /** `type` names a catalogue or the plan of a soft bundle; "groupList" stands for the apps that are given. */
  TvappList: { type: string; bundleType?: string; groupList?: StreamingAppEntitlement[] };
  TvappValidate: { tvAppList: StreamingAppOffer[] };
  TvappReviewOrder: undefined;
  /** Shows the reference that is stored, whatever it is given. */
  TvappStatus: { referenceNo: string } | undefined;
  TvappSwitchList: { ottPlanId: string; selectedAppToSwitch: StreamingAppEntitlement };
  TvappSwitchReviewOrder: { oldApp: StreamingAppEntitlement; newApp: CheckedApp };
  TvappSwitchStatus: { referenceNo: string; oldApp: StreamingAppEntitlement; newApp: CheckedApp };
  TvappAlacarteList: undefined;
  TvappAlacarteReviewOrder: { selected: (StreamingAppOffer & { selected: true })[] };
  TvappAlacarteStatus: { referenceNo: string; alacarte: CheckedApp[] };
  TvappNetflixChangePlan: undefined;
  TvappNetflixChangePlanReviewOrder: {
    selected: NetflixPlan;
    currentPlan: CurrentNetflixPlan;
    currentPlanPrice?: number;
  };
  TvappNetflixChangePlanStatus: undefined;
  TvappNetflixToken: undefined;
  TvappNetflixWebview: { url: string };
  TvappNetflixUsedToken: undefined;
  TvappNetflixAccountRecovery: undefined;
  /** `params` are the fields of the form that opens the page. */
  TvappDisneyWebview: { url: string; params: Record<string, string | number> };

  // support
  Map: undefined;
  FeedbackForm: undefined;
  FaqDetail: { content: FaqEntry };
  /** Moves the current service. */
  RelocationForm: undefined;
  RelocationDate: undefined;
  RelocationSelectDate: { preferred: true } | { alternative: true };
  ReviewRelocationRequest: undefined;
  StatusRelocationRequest: { frelId: string };
  Survey: undefined;
  SurveySuccess: undefined;
  MapWifi: undefined;
  HmsMapWifi: undefined;
  MapSearchWifi: undefined;
}

export interface TabParams {
  Home: undefined;
  Account: undefined;
  Support: undefined;
  Profile: undefined;
}

export type RouteParams = StackParams & TabParams;
export type RouteName = keyof RouteParams;
/** The routes that open without parameters. */
export type PlainRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

export const tabNames: (keyof TabParams)[] = ['Home', 'Account', 'Support', 'Profile'];

/** Screens that only the app itself opens. All that have to be told what to show are among them. */
const innerRoutes: Record<Exclude<RouteName, PlainRoute>, true> & Partial<Record<RouteName, true>> = {
  // core
  PdfView: true,

  // identity
  Relogin: true,
  Secret: true,

  // messages

  // accounts
  ChangePlanDetailAssessment: true,

  // bills
  Transactions: true,
  Receipt: true,

  // payments
  PayNonOwnerVerificationScreen: true,
  PayNonOwnerHistory: true,
  PaymentGatewayIpay88Screen: true,
  PaymentGatewayVemuScreen: true,
  PaymentStatusScreen: true,
  AccountAutopay: true,
  AccountAutopayIpay88: true,
  ManageAutopay: true,
  VerdoReceiptContainer: true,
  VerdoPaymentContainer: true,

  // offers

  // rewards
  SelectAccountScreen: true,
  RewardsFilter: true,
  MyRewardsFilter: true,
  FilterTransactionCalendar: true,
  RebateSuccess: true,

  // activity
  ActivityRequestDetail: true,
  ActivitySummaryDeviceAddonOrder: true,
  ActivitySummary: true,
  ActivityDetails: true,
  ActivityRequestStatusUpdate: true,
  ServiceRequestDetail: true,
  TechnicianTracking: true,
  ActivityHomeOrder: true,
  ActivityHomeOrderStatus: true,
  ActivityDetailsDeviceAddonOrder: true,
  ChangeAppointmentSelectDate: true,

  // mobileLines
  AccountTopup: true,
  Prihatin: true,
  PostpaidChangePlan: true,
  ChangePlanDetails: true,
  ReviewChangePlan: true,
  ConfirmationChangePlan: true,
  UpdateDeliveryAddress: true,
  OptionSupplementaryNumber: true,
  ReserveSupplementaryNumber: true,
  ListSupplementaryNumber: true,
  SimCardReplacementAddress: true,
  SimCardReplacement: true,
  SimCardReplacementStatus: true,
  FRELConfirmation: true,
  DeviceAddOnRegistration: true,
  DeviceTab: true,
  DeviceDetails: true,

  // mobileSignUp
  TypeOfPurchase: true,
  OstraNewStackWeb: true,
  SwitchToZelvo: true,
  SwitchToZelvoDeviceBundle: true,
  ManagePlanOstra: true,
  ManageYourLine: true,
  ChangePlan: true,
  OstraUserAgreement: true,
  Registeration: true,

  // broadbandSignUp
  zelvoHomeOrderSubmitted: true,
  zelvoHomeSurveySubmitted: true,

  // addOns
  SubscriptionDetails: true,
  AddOnOrderStatus: true,
  TvpackStatus: true,
  TvPackFreeZpbStatus: true,
  FrelConsent: true,
  FrelReviewOrder: true,

  // entertainment
  TvappList: true,
  TvappValidate: true,
  TvappReviewOrder: true,
  TvappStatus: true,
  TvappSwitchList: true,
  TvappSwitchReviewOrder: true,
  TvappSwitchStatus: true,
  TvappAlacarteReviewOrder: true,
  TvappAlacarteStatus: true,
  TvappNetflixChangePlanReviewOrder: true,
  TvappNetflixChangePlanStatus: true,
  TvappNetflixWebview: true,
  TvappNetflixUsedToken: true,
  TvappDisneyWebview: true,

  // support
  FaqDetail: true,
  SurveySuccess: true,
  MapSearchWifi: true,
  RelocationDate: true,
  RelocationSelectDate: true,
  ReviewRelocationRequest: true,
  StatusRelocationRequest: true,
};

export const isInnerRoute = (name: string) => Object.hasOwn(innerRoutes, name);
