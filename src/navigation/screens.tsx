import type { ComponentType } from 'react';

import type { StackParams, TabParams } from '@/navigation/routes';
import { AccountAdd } from '@/screens/account/add/AccountAdd';
import { AccountSuccess } from '@/screens/account/add/AccountSuccess';
import { AccountVerify } from '@/screens/account/add/AccountVerify';
import { Edit } from '@/screens/account/edit/Edit';
import { EditAddress } from '@/screens/account/edit/EditAddress';
import { OtpVerifyCode } from '@/screens/account/edit/OtpVerifyCode';
import { AccountChangePlan } from '@/screens/account/plan/AccountChangePlan';
import { AccountChangePlanContract } from '@/screens/account/plan/AccountChangePlanContract';
import { ChangePlanDetailAssessment, ChangePlanListAssessment } from '@/screens/account/plan/assessment';
import { ChangePlanDetail } from '@/screens/account/plan/ChangePlanDetail';
import { ChangePlanList } from '@/screens/account/plan/ChangePlanList';
import { OrderableChangePlanStatus } from '@/screens/account/plan/OrderableChangePlanStatus';
import { ReviewChangePlanHome } from '@/screens/account/plan/ReviewChangePlanHome';
import { SelectHomeServices } from '@/screens/account/plan/SelectHomeServices';
import { SelectPlan } from '@/screens/account/plan/SelectPlan';
import { SetFavouriteAccount } from '@/screens/account/SetFavouriteAccount';
import { Summary } from '@/screens/account/Summary';
import { SwipeableTab } from '@/screens/account/SwipeableTab';
import { AccountDetails } from '@/screens/account/service/AccountDetails';
import { AccountList } from '@/screens/account/usage/AccountList';
import { InternetUsage } from '@/screens/account/usage/InternetUsage';
import { ComingSoon } from '@/screens/core/ComingSoon';
import { DeepLinkPark } from '@/screens/core/DeepLinkPark';
import { PdfView } from '@/screens/core/PdfView';
import { Home } from '@/screens/home/Home';
import { Inbox } from '@/screens/inbox/Inbox';
import { InboxDetails } from '@/screens/inbox/InboxDetails';
import { GetStarted } from '@/screens/login/GetStarted';
import { LoginSelection } from '@/screens/login/LoginSelection';
import { ProfileValidation } from '@/screens/login/ProfileValidation';
import { ReloginScreen } from '@/screens/login/ReloginScreen';
import { ValidationTip } from '@/screens/login/ValidationTip';
import { About } from '@/screens/profile/About';
import { Profile } from '@/screens/profile/Profile';
import { Secret } from '@/screens/profile/Secret';
import { Selfio } from '@/screens/profile/Selfio';
import { SetQuickLinks } from '@/screens/profile/SetQuickLinks';

/** Routes whose feature is not built yet: they open the page that says so. This list only shrinks. */
const comingSoon = [
  // Accounts, bills and mobile line orders
  'Transactions',
  'AccountTopup',
  'BillingHistoryDetails',
  'AccountAutopay',
  'AccountAutopayIpay88',
  'Prihatin',
  'ManageAutopay',
  'Receipt',
  'PostpaidChangePlan',
  'ChangePlanDetails',
  'ReviewChangePlan',
  'ConfirmationChangePlan',
  'VerdoUserAgreement',
  'VerdoReceiptContainer',
  'VerdoPaymentContainer',
  'UpdateDeliveryAddress',
  'OptionSupplementaryNumber',
  'ReserveSupplementaryNumber',
  'ListSupplementaryNumber',
  'SimCardReplacementAddress',
  'SimCardReplacement',
  'SimCardReplacementStatus',
  'FRELConfirmation',
  // Device add-on
  'DeviceAddOnRegistration',
  // Activity
  'Activity',
  'ActivitySummary',
  'ActivityDetails',
  'ActivityRequestDetail',
  'ActivityRequestStatusUpdate',
  'ActivityFilter',
  'ServiceRequestDetail',
  'TechnicianTracking',
  'ActivityHomeOrder',
  'ActivityHomeOrderStatus',
  'ActivitySummaryDeviceAddonOrder',
  'ActivityDetailsDeviceAddonOrder',
  'ChangeAppointmentSelectDate',
  // Pay
  'PayScreen',
  'PayNonOwnerVerificationScreen',
  'PayNonOwnerHistory',
  // Support, bill summary and relocation
  'Map',
  'FeedbackForm',
  'BillSummary',
  'SelectTabroAccount',
  'FaqDetail',
  'RelocationForm',
  'RelocationDate',
  'RelocationSelectDate',
  'ReviewRelocationRequest',
  'StatusRelocationRequest',
  // Rewards
  'RewardsScreen',
  'RewardsDetailsScreen',
  'SelectAccountScreen',
  'BrowseRewards',
  'MemberDetails1',
  'OverviewRewards',
  'MyRewards',
  'RewardDetails',
  'MyRewardCards',
  'RewardsFilter',
  'Redemption24Hours',
  'ClaimRebate',
  'NoRebateAvailable',
  'RebateSuccess',
  'SpinTheWheel',
  'PersonalizedRewardsStory',
  'FilterTransactionCalendar',
  'MyRewardsFilter',
  // Mobile sign-up
  'zelvoMobileMain',
  'PlanList',
  'PlanDetails',
  'TypeOfPurchase',
  'OstraNewStackWeb',
  'ManagePlanOstra',
  'ChangePlan',
  'ManageYourLine',
  'SwitchToZelvo',
  'OstraUserAgreement',
  'Registeration',
  'ReferralForm',
  'ShareMoment',
  'SwitchToZelvoDeviceBundle',
  'SearchAddress',
  'SearchLocation',
  // Home broadband sign-up
  'zelvoHomeMain',
  'zelvoHomeDetail',
  'zelvoHomeOtpEnterMobile',
  'zelvoHomeOtpVerifyCode',
  'zelvoHomeDraftOrder',
  'zelvoHomePlanDetails',
  'zelvoHomeCustomerProfile',
  'zelvoHomeAddOn',
  'IddPlanList',
  'SelectSmartDevice',
  'zelvoHomeReviewOrder',
  'zelvoHomeOrderSubmitted',
  'zelvoHomeSurveySubmitted',
  'zelvoHomeInstallationTime',
  'zelvoHomeDeliveryAddress',
  'SelectHouse',
  'SelectTvPackPlan',
  'CheckCoverage',
  'GeoLocation',
  'ExistingPlans',
  'ScratchAndWin',
  // Special offers
  'SpecialOffer',
  'FreeZpb',
  // Subscription
  'SubscriptionDetails',
  // Payment gateways
  'PaymentGatewayIpay88Screen',
  'PaymentGatewayVemuScreen',
  'PaymentStatusScreen',
  // Satisfaction survey
  'Survey',
  'SurveySuccess',
  // Wi-Fi hotspot maps
  'MapWifi',
  'HmsMapWifi',
  'MapSearchWifi',
  // Home add-ons
  'AddOnServices2',
  'AddOnProduct2',
  'AddonProductDetails2',
  'AddOnCheckout2',
  'AddOnAddressForm2',
  'AddOnOrderStatus',
  'RewardPointSlider',
  'ChangeAppointmentSelectDateAddon',
  // Fun content and campaigns
  'FunAtZelvo',
  'FunAtZelvoDetail',
  'CampaignWebView',
  // TV packs
  'TvpackList',
  'TvpackReviewOrder',
  'TvpackStatus',
  'TvPackFreeZpbReviewOrder',
  'TvPackFreeZpbStatus',
  // Lead-order forms
  'FrelVuxForm',
  'FrelConsent',
  'FrelCloudGaming',
  'FrelReviewOrder',
  // Home services
  'HomeServices',
  'HomeServicesAccountSummary',
  // Plan microsite
  'ZRVUX',
  // Streaming apps
  'TvappList',
  'TvappValidate',
  'TvappReviewOrder',
  'TvappStatus',
  'TvappSwitchList',
  'TvappSwitchReviewOrder',
  'TvappSwitchStatus',
  'TvappAlacarteList',
  'TvappAlacarteReviewOrder',
  'TvappAlacarteStatus',
  'TvappNetflixChangePlan',
  'TvappNetflixChangePlanReviewOrder',
  'TvappNetflixChangePlanStatus',
  'TvappNetflixToken',
  'TvappNetflixWebview',
  'TvappNetflixUsedToken',
  'TvappNetflixAccountRecovery',
  'TvappDisneyWebview',
  // My entertainment
  'MainEntertainment',
  // Device plans
  'DeviceTab',
  'DeviceDetails',
] as const satisfies (keyof StackParams)[];

type Built = Exclude<keyof StackParams, (typeof comingSoon)[number]>;

/** Each screen's module is evaluated when its route is first opened. */
const built: Record<Built, () => ComponentType> = {
  AccountScreen: () => SwipeableTab,
  AccountSummary: () => Summary,
  AccountDetails: () => AccountDetails,
  AccountEdit: () => Edit,
  AccountEditAddress: () => EditAddress,
  BillingProfileOtpVerifyCode: () => OtpVerifyCode,
  AccountAdd: () => AccountAdd,
  AccountVerify: () => AccountVerify,
  AccountSuccess: () => AccountSuccess,
  SetFavouriteAccount: () => SetFavouriteAccount,
  AccountChangePlan: () => AccountChangePlan,
  AccountChangePlanContract: () => AccountChangePlanContract,
  changeSubscribePlan: () => SelectPlan,
  ChangePlanList: () => ChangePlanList,
  ChangePlanDetail: () => ChangePlanDetail,
  ReviewChangePlanHome: () => ReviewChangePlanHome,
  OrderableChangePlanStatus: () => OrderableChangePlanStatus,
  SelectService: () => SelectHomeServices,
  ChangePlanListAssessment: () => ChangePlanListAssessment,
  ChangePlanDetailAssessment: () => ChangePlanDetailAssessment,
  InternetUsage: () => InternetUsage,
  AccountList: () => AccountList,
  About: () => About,
  ProfileValidation: () => ProfileValidation,
  ValidationTip: () => ValidationTip,
  Login: () => LoginSelection,
  Relogin: () => ReloginScreen,
  SetQuickLinks: () => SetQuickLinks,
  Selfio: () => Selfio,
  Secret: () => Secret,
  Inbox: () => Inbox,
  InboxDetails: () => InboxDetails,
  GetStarted: () => GetStarted,
  DeepLinkPark: () => DeepLinkPark,
  PdfView: () => PdfView,
};

export const screens: Record<string, () => ComponentType> = {
  ...Object.fromEntries(comingSoon.map((name) => [name, () => ComingSoon])),
  ...built,
};

/** The screens of the bottom tabs, in their order. */
export const tabs: Record<keyof TabParams, () => ComponentType> = {
  Home: () => Home,
  Account: () => SwipeableTab,
  Support: () => ComingSoon,
  Profile: () => Profile,
};
