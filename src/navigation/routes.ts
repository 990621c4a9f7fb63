import { CommonActions, createNavigationContainerRef, type ParamListBase, useRoute } from '@react-navigation/native';

type Untyped = Record<string, unknown> | undefined;

/** The parameters of every route of the stack. A feature types those of its routes. */
export interface StackParams {
  // Accounts, bills and mobile line orders
  AccountScreen: undefined;
  /** Shows the current account. */
  AccountSummary: undefined;
  Transactions: undefined;
  AccountEdit: undefined;
  AccountEditAddress: undefined;
  /** Shows the current service. "HomeScreen": on the way to its streaming apps. */
  AccountDetails: { test?: string } | 'HomeScreen' | undefined;
  AccountTopup: Untyped;
  AccountAdd: { nonOwnerAccountNo?: string } | undefined;
  AccountVerify: undefined;
  AccountSuccess: undefined;
  BillingHistoryDetails: Untyped;
  /** The texts of a price and a speed point to a plan. */
  AccountChangePlan: { planPrice?: string; planSpeedCategory?: string } | undefined;
  AccountChangePlanContract: undefined;
  AccountAutopay: Untyped;
  AccountAutopayIpay88: Untyped;
  Prihatin: Untyped;
  SetFavouriteAccount: undefined;
  /** How far the account is with autopay. */
  ManageAutopay: string;
  changeSubscribePlan: undefined;
  BillingProfileOtpVerifyCode: undefined;
  Receipt: Untyped;
  PostpaidChangePlan: Untyped;
  ChangePlanDetails: Untyped;
  ReviewChangePlan: Untyped;
  ConfirmationChangePlan: Untyped;
  VerdoUserAgreement: Untyped;
  VerdoReceiptContainer: Untyped;
  VerdoPaymentContainer: Untyped;
  UpdateDeliveryAddress: Untyped;
  OptionSupplementaryNumber: Untyped;
  ReserveSupplementaryNumber: Untyped;
  ListSupplementaryNumber: Untyped;
  SimCardReplacementAddress: Untyped;
  SimCardReplacement: Untyped;
  SimCardReplacementStatus: Untyped;
  FRELConfirmation: Untyped;
  // Device add-on and home plan change
  DeviceAddOnRegistration: Untyped;
  ChangePlanList: undefined;
  ChangePlanDetail: undefined;
  ReviewChangePlanHome: undefined;
  OrderableChangePlanStatus: undefined;
  // Activity
  Activity: Untyped;
  ActivitySummary: Untyped;
  ActivityDetails: Untyped;
  ActivityRequestDetail: Untyped;
  ActivityRequestStatusUpdate: Untyped;
  ActivityFilter: Untyped;
  ServiceRequestDetail: Untyped;
  TechnicianTracking: Untyped;
  ActivityHomeOrder: Untyped;
  ActivityHomeOrderStatus: Untyped;
  ActivitySummaryDeviceAddonOrder: Untyped;
  ActivityDetailsDeviceAddonOrder: Untyped;
  ChangeAppointmentSelectDate: Untyped;
  // Pay
  PayScreen: { deeplinkParam?: boolean; fromHome?: boolean } | undefined;
  PayNonOwnerVerificationScreen: Untyped;
  PayNonOwnerHistory: Untyped;
  // Support, bill summary and relocation
  Map: Untyped;
  FeedbackForm: Untyped;
  BillSummary: Untyped;
  SelectTabroAccount: Untyped;
  FaqDetail: Untyped;
  RelocationForm: Untyped;
  RelocationDate: Untyped;
  RelocationSelectDate: Untyped;
  ReviewRelocationRequest: Untyped;
  StatusRelocationRequest: Untyped;
  // Rewards
  RewardsScreen: Untyped;
  RewardsDetailsScreen: Untyped;
  SelectAccountScreen: Untyped;
  BrowseRewards: Untyped;
  MemberDetails1: Untyped;
  OverviewRewards: Untyped;
  MyRewards: Untyped;
  RewardDetails: Untyped;
  MyRewardCards: Untyped;
  RewardsFilter: Untyped;
  Redemption24Hours: Untyped;
  ClaimRebate: Untyped;
  NoRebateAvailable: Untyped;
  RebateSuccess: Untyped;
  SpinTheWheel: Untyped;
  PersonalizedRewardsStory: Untyped;
  FilterTransactionCalendar: Untyped;
  MyRewardsFilter: Untyped;
  // Profile and sign-in
  About: undefined;
  ProfileValidation: undefined;
  ValidationTip: { selection: string } | undefined;
  Login: undefined;
  Relogin: 'TOKEN_INVALID' | 'ID_REMOVED';
  SetQuickLinks: undefined;
  Selfio: undefined;
  // Diagnostics and home plan assessment
  Secret: undefined;
  SelectService: { title?: string } | undefined;
  ChangePlanListAssessment: undefined;
  ChangePlanDetailAssessment: { id: string };
  // Inbox
  Inbox: undefined;
  InboxDetails: { campaignId: string } | undefined;
  // Mobile sign-up
  zelvoMobileMain: Untyped;
  PlanList: Untyped;
  PlanDetails: undefined;
  GetStarted: { nextScreen?: RouteName; originalProductCode?: string; fromWeb?: boolean } | undefined;
  TypeOfPurchase: Untyped;
  OstraNewStackWeb: Untyped;
  ManagePlanOstra: Untyped;
  ChangePlan: Untyped;
  ManageYourLine: Untyped;
  SwitchToZelvo: Untyped;
  OstraUserAgreement: Untyped;
  Registeration: Untyped;
  ReferralForm: Untyped;
  ShareMoment: Untyped;
  SwitchToZelvoDeviceBundle: Untyped;
  SearchAddress: Untyped;
  SearchLocation: Untyped;
  // Home broadband sign-up
  zelvoHomeMain: Untyped;
  zelvoHomeDetail: Untyped;
  zelvoHomeOtpEnterMobile: Untyped;
  zelvoHomeOtpVerifyCode: Untyped;
  zelvoHomeDraftOrder: Untyped;
  zelvoHomePlanDetails: Untyped;
  zelvoHomeCustomerProfile: Untyped;
  zelvoHomeAddOn: Untyped;
  IddPlanList: Untyped;
  SelectSmartDevice: Untyped;
  zelvoHomeReviewOrder: Untyped;
  zelvoHomeOrderSubmitted: Untyped;
  zelvoHomeSurveySubmitted: Untyped;
  zelvoHomeInstallationTime: Untyped;
  zelvoHomeDeliveryAddress: Untyped;
  SelectHouse: Untyped;
  SelectTvPackPlan: Untyped;
  CheckCoverage: Untyped;
  GeoLocation: Untyped;
  ExistingPlans: Untyped;
  ScratchAndWin: Untyped;
  // Special offers
  SpecialOffer: { fromWeb?: boolean; type?: string } | undefined;
  FreeZpb: Untyped;
  // Subscription
  SubscriptionDetails: Untyped;
  // Payment gateways
  PaymentGatewayIpay88Screen: Untyped;
  PaymentGatewayVemuScreen: Untyped;
  PaymentStatusScreen: Untyped;
  // Documents
  PdfView: { uri: string; cache?: boolean; caption?: string; onPress?: () => void };
  // Satisfaction survey
  Survey: Untyped;
  SurveySuccess: Untyped;
  // Wi-Fi hotspot maps
  MapWifi: Untyped;
  HmsMapWifi: Untyped;
  MapSearchWifi: Untyped;
  // Home add-ons
  AddOnServices2: Untyped;
  AddOnProduct2: Untyped;
  AddonProductDetails2: Untyped;
  AddOnCheckout2: Untyped;
  AddOnAddressForm2: Untyped;
  AddOnOrderStatus: Untyped;
  RewardPointSlider: Untyped;
  ChangeAppointmentSelectDateAddon: Untyped;
  // Fun content and campaigns
  FunAtZelvo: Untyped;
  FunAtZelvoDetail: Untyped;
  CampaignWebView: Untyped;
  // Internet usage
  InternetUsage: undefined;
  AccountList: undefined;
  // TV packs
  TvpackList: Untyped;
  TvpackReviewOrder: Untyped;
  TvpackStatus: Untyped;
  TvPackFreeZpbReviewOrder: Untyped;
  TvPackFreeZpbStatus: Untyped;
  // Lead-order forms
  FrelVuxForm: Untyped;
  FrelConsent: Untyped;
  FrelCloudGaming: Untyped;
  FrelReviewOrder: Untyped;
  // Home services
  /** The customer's fibre accounts to pick from: all, or those whose streaming apps wait for activation. */
  HomeServices: { title?: string; isTvAppsActivation?: boolean } | undefined;
  HomeServicesAccountSummary: Untyped;
  // Plan microsite
  ZRVUX: Untyped;
  // Streaming apps
  TvappList: Untyped;
  TvappValidate: Untyped;
  TvappReviewOrder: Untyped;
  TvappStatus: Untyped;
  TvappSwitchList: Untyped;
  TvappSwitchReviewOrder: Untyped;
  TvappSwitchStatus: Untyped;
  TvappAlacarteList: Untyped;
  TvappAlacarteReviewOrder: Untyped;
  TvappAlacarteStatus: Untyped;
  TvappNetflixChangePlan: Untyped;
  TvappNetflixChangePlanReviewOrder: Untyped;
  TvappNetflixChangePlanStatus: Untyped;
  TvappNetflixToken: Untyped;
  TvappNetflixWebview: Untyped;
  TvappNetflixUsedToken: Untyped;
  TvappNetflixAccountRecovery: Untyped;
  TvappDisneyWebview: Untyped;
  // My entertainment
  MainEntertainment: Untyped;
  // Device plans
  DeviceTab: Untyped;
  DeviceDetails: Untyped;
  DeepLinkPark: undefined;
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

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Arguments<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/**
 * Opens a route from anywhere: goes back to it when it is open already, enters a tab by its name, and does nothing
 * while the container is not there or for a name that no route has.
 */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Arguments<RouteParams[Name]>): void {
  if (!navigationRef.isReady()) return;
  const isTab = (tabNames as string[]).includes(name);
  // The library takes no text for parameters: in a browser, the screen after the next would fail.
  const given = typeof params === 'string' ? { plainText: params } : (params as object | undefined);
  const [target, its] = isTab ? ['Tab', { screen: name }] : [name, given];
  navigationRef.dispatch(CommonActions.navigate(target, its, { pop: true }));
}

/** Screens that only the app itself opens. All that have to be told what to show are among them. */
const innerRoutes: Record<Exclude<RouteName, PlainRoute>, true> & Partial<Record<RouteName, true>> = {
  ChangePlanDetailAssessment: true,
  ManageAutopay: true,
  PaymentGatewayIpay88Screen: true,
  PaymentGatewayVemuScreen: true,
  PaymentStatusScreen: true,
  PdfView: true,
  Relogin: true,
  Secret: true,
};

export const isInnerRoute = (name: string) => Object.hasOwn(innerRoutes, name);

/** Opens the screen that a campaign or a feed names. */
export function openNamedRoute(name: string): void {
  if (!navigationRef.isReady() || isInnerRoute(name)) return;
  const names: string[] = [...tabNames, ...(navigationRef.getRootState()?.routeNames ?? [])];
  if (names.includes(name)) navigate(name as PlainRoute);
}

/** Closes every screen that lies over the bottom tabs. */
export function closeScreens(): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate('Tab', undefined, { pop: true }));
}

export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** The parameters that the screen was opened with. */
export function useParams<Name extends RouteName>(_name: Name): RouteParams[Name] {
  const params = useRoute().params as { plainText?: string } | undefined;
  return (params?.plainText ?? params) as RouteParams[Name];
}
