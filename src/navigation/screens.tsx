import type { ComponentType } from 'react';
import type { StackParams, TabParams } from '@/routes/params';
import { AccountAdd } from '@/screens/accounts/add/AccountAdd';
import { AccountSuccess } from '@/screens/accounts/add/AccountSuccess';
import { AccountVerify } from '@/screens/accounts/add/AccountVerify';
import { Edit } from '@/screens/accounts/edit/Edit';
import { EditAddress } from '@/screens/accounts/edit/EditAddress';
import { OtpVerifyCode } from '@/screens/accounts/edit/OtpVerifyCode';
import { AccountChangePlan } from '@/screens/accounts/plan/AccountChangePlan';
import { AccountChangePlanContract } from '@/screens/accounts/plan/AccountChangePlanContract';
import { ChangePlanDetailAssessment, ChangePlanListAssessment } from '@/screens/accounts/plan/assessment';
import { ChangePlanDetail } from '@/screens/accounts/plan/ChangePlanDetail';
import { ChangePlanList } from '@/screens/accounts/plan/ChangePlanList';
import { OrderableChangePlanStatus } from '@/screens/accounts/plan/OrderableChangePlanStatus';
import { ReviewChangePlanHome } from '@/screens/accounts/plan/ReviewChangePlanHome';
import { SelectHomeServices } from '@/screens/accounts/plan/SelectHomeServices';
import { SelectPlan } from '@/screens/accounts/plan/SelectPlan';
import { SetFavouriteAccount } from '@/screens/accounts/SetFavouriteAccount';
import { Summary } from '@/screens/accounts/Summary';
import { SwipeableTab } from '@/screens/accounts/SwipeableTab';
import { AccountDetails } from '@/screens/accounts/service/AccountDetails';
import { AccountList } from '@/screens/accounts/usage/AccountList';
import { InternetUsage } from '@/screens/accounts/usage/InternetUsage';
import { ActivityScreen } from '@/screens/activity/Activity';
import { ActivityFilter } from '@/screens/activity/ActivityFilter';
import { ActivityDetailsDeviceAddonOrder } from '@/screens/activity/deviceOrder/ActivityDetailsDeviceAddonOrder';
import { SummaryDeviceAddonOrder } from '@/screens/activity/deviceOrder/SummaryDeviceAddonOrder';
import { ActivityHomeOrder } from '@/screens/activity/homeOrder/ActivityHomeOrder';
import { ActivityHomeOrderStatus } from '@/screens/activity/homeOrder/ActivityHomeOrderStatus';
import { ChangeAppointmentSelectDate } from '@/screens/activity/homeOrder/ChangeAppointmentSelectDate';
import { ActivityDetails } from '@/screens/activity/mobileOrder/ActivityDetails';
import { ActivitySummary } from '@/screens/activity/mobileOrder/ActivitySummary';
import { ActivityRequestDetail } from '@/screens/activity/report/ActivityRequestDetail';
import { ActivityRequestStatusUpdate } from '@/screens/activity/report/ActivityRequestStatusUpdate';
import { ServiceRequestDetail } from '@/screens/activity/serviceRequest/ServiceRequestDetail';
import { TechnicianTracking } from '@/screens/activity/technician/TechnicianTracking';
import { AddonProduct } from '@/screens/addOns/catalogue/AddonProduct';
import { AddonProductDetail } from '@/screens/addOns/catalogue/AddonProductDetail';
import { SelectServices } from '@/screens/addOns/catalogue/SelectServices';
import { SubscriptionDetails } from '@/screens/addOns/catalogue/SubscriptionDetails';
import { AddonCheckout } from '@/screens/addOns/checkout/AddonCheckout';
import { ChangeAppointmentSelectDateAddon } from '@/screens/addOns/checkout/ChangeAppointmentSelectDateAddon';
import { FormValidationAddress } from '@/screens/addOns/checkout/FormValidationAddress';
import { OrderStatusScreen } from '@/screens/addOns/checkout/OrderStatusScreen';
import { RewardPointSlider } from '@/screens/addOns/checkout/RewardPointSlider';
import { CloudGamingForm } from '@/screens/addOns/requests/CloudGamingForm';
import { FrelConsent } from '@/screens/addOns/requests/FrelConsent';
import { FrelReviewOrder } from '@/screens/addOns/requests/FrelReviewOrder';
import { FrelVUX } from '@/screens/addOns/requests/VuxForm';
import { ZRVUX } from '@/screens/addOns/requests/zrvux';
import { HomeServices, HomeServicesAccountSummary } from '@/screens/addOns/services/HomeServices';
import { TvPackFreeZpbReviewOrder, TvPackFreeZpbStatus } from '@/screens/addOns/tvPacks/freeBoxOrder';
import { TvpackList } from '@/screens/addOns/tvPacks/TvpackList';
import { TvpackReviewOrder } from '@/screens/addOns/tvPacks/TvpackReviewOrder';
import { TvpackStatus } from '@/screens/addOns/tvPacks/TvpackStatus';
import { BillingHistoryDetails } from '@/screens/bills/BillingHistoryDetails';
import { BillSummary } from '@/screens/bills/BillSummary';
import { Receipt } from '@/screens/bills/Receipt';
import { SelectTabroAccount } from '@/screens/bills/SelectTabroAccount';
import { Transactions } from '@/screens/bills/Transactions';
import { CustomerProfile } from '@/screens/broadbandSignUp/applicant/CustomerProfile';
import { DraftOrder } from '@/screens/broadbandSignUp/applicant/DraftOrder';
import { OtpEnterMobile } from '@/screens/broadbandSignUp/applicant/OtpEnterMobile';
import { OtpVerifyCode as HomeOtpVerifyCode } from '@/screens/broadbandSignUp/applicant/OtpVerifyCode';
import { AddOn } from '@/screens/broadbandSignUp/extras/AddOn';
import { IddPlan } from '@/screens/broadbandSignUp/extras/IddPlan';
import { SelectSmartDevice } from '@/screens/broadbandSignUp/extras/SelectSmartDevice';
import { SelectTvPackPlan } from '@/screens/broadbandSignUp/extras/SelectTvPackPlan';
import { CheckCoverage } from '@/screens/broadbandSignUp/places/CheckCoverage';
import { GeoLocation } from '@/screens/broadbandSignUp/places/GeoLocation';
import { SearchAddress } from '@/screens/broadbandSignUp/places/SearchAddress';
import { SearchLocation } from '@/screens/broadbandSignUp/places/SearchLocation';
import { SelectHouse } from '@/screens/broadbandSignUp/places/SelectHouse';
import { TypedAddress } from '@/screens/broadbandSignUp/places/TypedAddress';
import { ExistingPlans } from '@/screens/broadbandSignUp/plans/ExistingPlans';
import { HomePlanDetails } from '@/screens/broadbandSignUp/plans/HomePlanDetails';
import { ZelvoHomeMain } from '@/screens/broadbandSignUp/plans/ZelvoHomeMain';
import { InstallationTime } from '@/screens/broadbandSignUp/review/InstallationTime';
import { OrderSubmitted } from '@/screens/broadbandSignUp/review/OrderSubmitted';
import { ReviewOrder } from '@/screens/broadbandSignUp/review/ReviewOrder';
import { SurveySubmitted } from '@/screens/broadbandSignUp/review/SurveySubmitted';
import { DeepLinkPark } from '@/screens/core/DeepLinkPark';
import { PdfView } from '@/screens/core/PdfView';
import { TvappAlacarteList } from '@/screens/entertainment/alacarte/TvappAlacarteList';
import { TvappAlacarteReviewOrder } from '@/screens/entertainment/alacarte/TvappAlacarteReviewOrder';
import { TvappAlacarteStatus } from '@/screens/entertainment/alacarte/TvappAlacarteStatus';
import { TvappNetflixChangePlan } from '@/screens/entertainment/netflixPlan/TvappNetflixChangePlan';
import { TvappNetflixChangePlanReviewOrder } from '@/screens/entertainment/netflixPlan/TvappNetflixChangePlanReviewOrder';
import { TvappNetflixChangePlanStatus } from '@/screens/entertainment/netflixPlan/TvappNetflixChangePlanStatus';
import { MainEntertainment } from '@/screens/entertainment/overview/MainEntertainment';
import { TvappDisneyWebview } from '@/screens/entertainment/partners/TvappDisneyWebview';
import { TvappNetflixAccountRecovery } from '@/screens/entertainment/partners/TvappNetflixAccountRecovery';
import { TvappNetflixToken } from '@/screens/entertainment/partners/TvappNetflixToken';
import { TvappNetflixUsedToken } from '@/screens/entertainment/partners/TvappNetflixUsedToken';
import { TvappNetflixWebview } from '@/screens/entertainment/partners/TvappNetflixWebview';
import { TvappList } from '@/screens/entertainment/plan/TvappList';
import { TvappReviewOrder } from '@/screens/entertainment/plan/TvappReviewOrder';
import { TvappStatus } from '@/screens/entertainment/plan/TvappStatus';
import { TvappValidate } from '@/screens/entertainment/plan/TvappValidate';
import { TvappSwitchList } from '@/screens/entertainment/switch/TvappSwitchList';
import { TvappSwitchReviewOrder } from '@/screens/entertainment/switch/TvappSwitchReviewOrder';
import { TvappSwitchStatus } from '@/screens/entertainment/switch/TvappSwitchStatus';
import { Home } from '@/screens/home/Home';
import { GetStarted } from '@/screens/identity/login/GetStarted';
import { LoginSelection } from '@/screens/identity/login/LoginSelection';
import { ProfileValidation } from '@/screens/identity/login/ProfileValidation';
import { ReloginScreen } from '@/screens/identity/login/ReloginScreen';
import { ValidationTip } from '@/screens/identity/login/ValidationTip';
import { About } from '@/screens/identity/profile/About';
import { Profile } from '@/screens/identity/profile/Profile';
import { Secret } from '@/screens/identity/profile/Secret';
import { Selfio } from '@/screens/identity/profile/Selfio';
import { SetQuickLinks } from '@/screens/identity/profile/SetQuickLinks';
import { Inbox } from '@/screens/messages/Inbox';
import { InboxDetails } from '@/screens/messages/InboxDetails';
import { UpdateDeliveryAddress } from '@/screens/mobileLines/delivery/UpdateDeliveryAddress';
import { DeviceAddOnRegistration } from '@/screens/mobileLines/devices/checkout/DeviceAddOnRegistration';
import { DeviceDetails } from '@/screens/mobileLines/devices/DeviceDetails';
import { DeviceTab } from '@/screens/mobileLines/devices/DeviceTab';
import { ChangePlanDetails } from '@/screens/mobileLines/plan/ChangePlanDetails';
import { PostpaidChangePlan } from '@/screens/mobileLines/plan/PostpaidChangePlan';
import { ConfirmationChangePlan, FRELConfirmation } from '@/screens/mobileLines/review/confirmations';
import { VerdoPaymentContainer, VerdoReceiptContainer } from '@/screens/mobileLines/review/paymentPages';
import { ReviewChangePlan } from '@/screens/mobileLines/review/ReviewChangePlan';
import { VerdoUserAgreement } from '@/screens/mobileLines/review/VerdoUserAgreement';
import { SimCardReplacement } from '@/screens/mobileLines/simCard/SimCardReplacement';
import { SimCardReplacementAddress } from '@/screens/mobileLines/simCard/SimCardReplacementAddress';
import { SimCardReplacementStatus } from '@/screens/mobileLines/simCard/SimCardReplacementStatus';
import { Prihatin } from '@/screens/mobileLines/subsidy/Prihatin';
import { ListSupplementaryNumber } from '@/screens/mobileLines/supplementary/ListSupplementaryNumber';
import { OptionSupplementaryNumber } from '@/screens/mobileLines/supplementary/OptionSupplementaryNumber';
import { ReserveSupplementaryNumber } from '@/screens/mobileLines/supplementary/ReserveSupplementaryNumber';
import { AccountTopup } from '@/screens/mobileLines/topUp/AccountTopup';
import { ChangePlan } from '@/screens/mobileSignUp/cart/ChangePlan';
import { ManagePlan } from '@/screens/mobileSignUp/cart/ManagePlan';
import { ManageYourLineScreen } from '@/screens/mobileSignUp/cart/ManageYourLine';
import { SwitchToZelvo, SwitchToZelvoDeviceBundle } from '@/screens/mobileSignUp/cart/SwitchToZelvo';
import { TypeOfPurchase } from '@/screens/mobileSignUp/cart/TypeOfPurchase';
import { OstraUserAgreement } from '@/screens/mobileSignUp/checkout/OstraUserAgreement';
import { Registration } from '@/screens/mobileSignUp/checkout/Registration';
import { OstraNewStackWeb } from '@/screens/mobileSignUp/plans/OstraNewStackWeb';
import { PlanDetails } from '@/screens/mobileSignUp/plans/PlanDetails';
import { PlanList } from '@/screens/mobileSignUp/plans/PlanList';
import { ZelvoMobileMain } from '@/screens/mobileSignUp/plans/ZelvoMobileMain';
import { ReferralForm } from '@/screens/mobileSignUp/share/ReferralForm';
import { ShareMoment } from '@/screens/mobileSignUp/share/ShareMoment';
import { CampaignWebView } from '@/screens/offers/CampaignWebView';
import { funZelvo } from '@/screens/offers/funZelvo';
import { funZelvoDetail } from '@/screens/offers/funZelvoDetail';
import { OfferScreen } from '@/screens/offers/OfferScreen';
import { ScratchAndWin } from '@/screens/offers/ScratchAndWin';
import { AutoPayForm } from '@/screens/payments/autopay/AutoPayForm';
import { AutoPayIpay88 } from '@/screens/payments/autopay/AutoPayIpay88';
import { ManageAutopay } from '@/screens/payments/autopay/ManageAutopay';
import { PaymentGatewayIpay88, PaymentGatewayVemu } from '@/screens/payments/gateway/PaymentGateway';
import { Pay } from '@/screens/payments/pay/Pay';
import { PayNonOwnerHistory } from '@/screens/payments/pay/PayNonOwnerHistory';
import { PayNonOwnerVerification } from '@/screens/payments/pay/PayNonOwnerVerification';
import { PaymentStatusScreen } from '@/screens/payments/result/PaymentStatusScreen';
import { BrowseRewards } from '@/screens/rewards/lists/BrowseRewards';
import { MyRewardsFilter, RewardsFilter } from '@/screens/rewards/lists/filters';
import { MyRewardCards } from '@/screens/rewards/lists/MyRewardCards';
import { MyRewardsScreen } from '@/screens/rewards/lists/MyRewards';
import { OverviewRewardsScreen } from '@/screens/rewards/main/OverviewRewards';
import { RewardsMain } from '@/screens/rewards/main/RewardsMain';
import { FilterTransactionCalendar } from '@/screens/rewards/membership/FilterTransactionCalendar';
import { memberDetails } from '@/screens/rewards/membership/memberDetails';
import { RewardDetails } from '@/screens/rewards/membership/RewardDetails';
import { ClaimRebate } from '@/screens/rewards/rebate/ClaimRebate';
import { noRebate } from '@/screens/rewards/rebate/noRebate';
import { Redemption24Hours } from '@/screens/rewards/rebate/Redemption24Hours';
import { rebateSuccess } from '@/screens/rewards/rebate/rebateSuccess';
import { DetailsRew } from '@/screens/rewards/reward/DetailsRew';
import { SelectAccount } from '@/screens/rewards/reward/SelectAccount';
import { PersonalizedRewardsStory } from '@/screens/rewards/story/PersonalizedRewardsStory';
import { SpinTheWheel } from '@/screens/rewards/wheel/SpinTheWheel';
import { FeedbackFormScreen } from '@/screens/support/form/FeedbackFormScreen';
import { HmsMapWifi, MapWifi } from '@/screens/support/maps/MapWifi';
import { SearchWifiScreen } from '@/screens/support/maps/SearchWifiScreen';
import { WifiMapScreen } from '@/screens/support/maps/WifiMapScreen';
import { RelocationDate } from '@/screens/support/relocation/RelocationDate';
import { RelocationForm } from '@/screens/support/relocation/RelocationForm';
import { RelocationSelectDate } from '@/screens/support/relocation/RelocationSelectDate';
import { ReviewRelocationRequest } from '@/screens/support/relocation/ReviewRelocationRequest';
import { StatusRelocationRequest } from '@/screens/support/relocation/StatusRelocationRequest';
import { Survey } from '@/screens/support/survey/Survey';
import { SurveySuccess } from '@/screens/support/survey/SurveySuccess';
import { FaqDetail } from '@/screens/support/tab/FaqDetail';
import { Support } from '@/screens/support/tab/Support';

/** Each screen's module is evaluated when its route is first opened. */
export const screens: Record<keyof StackParams, () => ComponentType> = {
  // core
  PdfView: () => PdfView,
  DeepLinkPark: () => DeepLinkPark,

  // identity
  About: () => About,
  ProfileValidation: () => ProfileValidation,
  ValidationTip: () => ValidationTip,
  Login: () => LoginSelection,
  Relogin: () => ReloginScreen,
  GetStarted: () => GetStarted,
  SetQuickLinks: () => SetQuickLinks,
  Selfio: () => Selfio,
  Secret: () => Secret,

  // messages
  Inbox: () => Inbox,
  InboxDetails: () => InboxDetails,

  // accounts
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

  // bills
  Transactions: () => Transactions,
  BillingHistoryDetails: () => BillingHistoryDetails,
  Receipt: () => Receipt,
  BillSummary: () => BillSummary,
  SelectTabroAccount: () => SelectTabroAccount,

  // payments
  VerdoPaymentContainer: () => VerdoPaymentContainer,
  VerdoReceiptContainer: () => VerdoReceiptContainer,
  PayScreen: () => Pay,
  PayNonOwnerVerificationScreen: () => PayNonOwnerVerification,
  PayNonOwnerHistory: () => PayNonOwnerHistory,
  PaymentGatewayIpay88Screen: () => PaymentGatewayIpay88,
  PaymentGatewayVemuScreen: () => PaymentGatewayVemu,
  PaymentStatusScreen: () => PaymentStatusScreen,
  ManageAutopay: () => ManageAutopay,
  AccountAutopay: () => AutoPayForm,
  AccountAutopayIpay88: () => AutoPayIpay88,

  // offers
  SpecialOffer: () => OfferScreen,
  FreeZpb: () => OfferScreen,
  FunAtZelvo: () => funZelvo,
  FunAtZelvoDetail: () => funZelvoDetail,
  CampaignWebView: () => CampaignWebView,
  ScratchAndWin: () => ScratchAndWin,

  // rewards
  RewardsScreen: () => RewardsMain,
  OverviewRewards: () => OverviewRewardsScreen,
  BrowseRewards: () => BrowseRewards,
  RewardsFilter: () => RewardsFilter,
  MyRewards: () => MyRewardsScreen,
  MyRewardsFilter: () => MyRewardsFilter,
  MyRewardCards: () => MyRewardCards,
  MemberDetails1: () => memberDetails,
  FilterTransactionCalendar: () => FilterTransactionCalendar,
  RewardDetails: () => RewardDetails,
  RewardsDetailsScreen: () => DetailsRew,
  SelectAccountScreen: () => SelectAccount,
  PersonalizedRewardsStory: () => PersonalizedRewardsStory,
  Redemption24Hours: () => Redemption24Hours,
  ClaimRebate: () => ClaimRebate,
  NoRebateAvailable: () => noRebate,
  RebateSuccess: () => rebateSuccess,
  SpinTheWheel: () => SpinTheWheel,

  // activity
  Activity: () => ActivityScreen,
  ActivityFilter: () => ActivityFilter,
  ActivitySummary: () => ActivitySummary,
  ActivityDetails: () => ActivityDetails,
  ActivityRequestDetail: () => ActivityRequestDetail,
  ActivityRequestStatusUpdate: () => ActivityRequestStatusUpdate,
  ServiceRequestDetail: () => ServiceRequestDetail,
  TechnicianTracking: () => TechnicianTracking,
  ActivitySummaryDeviceAddonOrder: () => SummaryDeviceAddonOrder,
  ActivityDetailsDeviceAddonOrder: () => ActivityDetailsDeviceAddonOrder,
  ActivityHomeOrder: () => ActivityHomeOrder,
  ActivityHomeOrderStatus: () => ActivityHomeOrderStatus,
  ChangeAppointmentSelectDate: () => ChangeAppointmentSelectDate,

  // mobileLines
  PostpaidChangePlan: () => PostpaidChangePlan,
  ChangePlanDetails: () => ChangePlanDetails,
  ReviewChangePlan: () => ReviewChangePlan,
  ConfirmationChangePlan: () => ConfirmationChangePlan,
  FRELConfirmation: () => FRELConfirmation,
  DeviceTab: () => DeviceTab,
  DeviceDetails: () => DeviceDetails,
  DeviceAddOnRegistration: () => DeviceAddOnRegistration,
  VerdoUserAgreement: () => VerdoUserAgreement,
  AccountTopup: () => AccountTopup,
  Prihatin: () => Prihatin,
  SimCardReplacement: () => SimCardReplacement,
  SimCardReplacementAddress: () => SimCardReplacementAddress,
  SimCardReplacementStatus: () => SimCardReplacementStatus,
  UpdateDeliveryAddress: () => UpdateDeliveryAddress,
  OptionSupplementaryNumber: () => OptionSupplementaryNumber,
  ListSupplementaryNumber: () => ListSupplementaryNumber,
  ReserveSupplementaryNumber: () => ReserveSupplementaryNumber,

  // mobileSignUp
  zelvoMobileMain: () => ZelvoMobileMain,
  PlanList: () => PlanList,
  PlanDetails: () => PlanDetails,
  OstraNewStackWeb: () => OstraNewStackWeb,
  TypeOfPurchase: () => TypeOfPurchase,
  SwitchToZelvo: () => SwitchToZelvo,
  SwitchToZelvoDeviceBundle: () => SwitchToZelvoDeviceBundle,
  ManagePlanOstra: () => ManagePlan,
  ManageYourLine: () => ManageYourLineScreen,
  ChangePlan: () => ChangePlan,
  OstraUserAgreement: () => OstraUserAgreement,
  Registeration: () => Registration,
  ReferralForm: () => ReferralForm,
  ShareMoment: () => ShareMoment,

  // broadbandSignUp
  zelvoHomeOtpEnterMobile: () => OtpEnterMobile,
  zelvoHomeOtpVerifyCode: () => HomeOtpVerifyCode,
  zelvoHomeDraftOrder: () => DraftOrder,
  zelvoHomeCustomerProfile: () => CustomerProfile,
  zelvoHomeReviewOrder: () => ReviewOrder,
  zelvoHomeInstallationTime: () => InstallationTime,
  zelvoHomeOrderSubmitted: () => OrderSubmitted,
  zelvoHomeSurveySubmitted: () => SurveySubmitted,
  SearchAddress: () => SearchAddress,
  SearchLocation: () => SearchLocation,
  SelectHouse: () => SelectHouse,
  GeoLocation: () => GeoLocation,
  CheckCoverage: () => CheckCoverage,
  zelvoHomeDeliveryAddress: () => TypedAddress,
  zelvoHomeMain: () => ZelvoHomeMain,
  zelvoHomeDetail: () => ZelvoHomeMain,
  zelvoHomePlanDetails: () => HomePlanDetails,
  ExistingPlans: () => ExistingPlans,
  zelvoHomeAddOn: () => AddOn,
  IddPlanList: () => IddPlan,
  SelectSmartDevice: () => SelectSmartDevice,
  SelectTvPackPlan: () => SelectTvPackPlan,

  // addOns
  SubscriptionDetails: () => SubscriptionDetails,
  AddOnServices2: () => SelectServices,
  AddOnProduct2: () => AddonProduct,
  AddonProductDetails2: () => AddonProductDetail,
  AddOnCheckout2: () => AddonCheckout,
  AddOnAddressForm2: () => FormValidationAddress,
  AddOnOrderStatus: () => OrderStatusScreen,
  RewardPointSlider: () => RewardPointSlider,
  ChangeAppointmentSelectDateAddon: () => ChangeAppointmentSelectDateAddon,
  HomeServices: () => HomeServices,
  HomeServicesAccountSummary: () => HomeServicesAccountSummary,
  TvpackList: () => TvpackList,
  TvpackReviewOrder: () => TvpackReviewOrder,
  TvpackStatus: () => TvpackStatus,
  TvPackFreeZpbReviewOrder: () => TvPackFreeZpbReviewOrder,
  TvPackFreeZpbStatus: () => TvPackFreeZpbStatus,
  FrelVuxForm: () => FrelVUX,
  FrelConsent: () => FrelConsent,
  FrelCloudGaming: () => CloudGamingForm,
  FrelReviewOrder: () => FrelReviewOrder,
  ZRVUX: () => ZRVUX,

  // entertainment
  TvappList: () => TvappList,
  TvappValidate: () => TvappValidate,
  TvappReviewOrder: () => TvappReviewOrder,
  TvappStatus: () => TvappStatus,
  TvappSwitchList: () => TvappSwitchList,
  TvappSwitchReviewOrder: () => TvappSwitchReviewOrder,
  TvappSwitchStatus: () => TvappSwitchStatus,
  TvappAlacarteList: () => TvappAlacarteList,
  TvappAlacarteReviewOrder: () => TvappAlacarteReviewOrder,
  TvappAlacarteStatus: () => TvappAlacarteStatus,
  MainEntertainment: () => MainEntertainment,
  TvappNetflixChangePlan: () => TvappNetflixChangePlan,
  TvappNetflixChangePlanReviewOrder: () => TvappNetflixChangePlanReviewOrder,
  TvappNetflixChangePlanStatus: () => TvappNetflixChangePlanStatus,
  TvappNetflixToken: () => TvappNetflixToken,
  TvappNetflixWebview: () => TvappNetflixWebview,
  TvappNetflixUsedToken: () => TvappNetflixUsedToken,
  TvappNetflixAccountRecovery: () => TvappNetflixAccountRecovery,
  TvappDisneyWebview: () => TvappDisneyWebview,

  // support
  FaqDetail: () => FaqDetail,
  FeedbackForm: () => FeedbackFormScreen,
  Survey: () => Survey,
  SurveySuccess: () => SurveySuccess,
  Map: () => WifiMapScreen,
  MapWifi: () => MapWifi,
  HmsMapWifi: () => HmsMapWifi,
  MapSearchWifi: () => SearchWifiScreen,
  RelocationForm: () => RelocationForm,
  RelocationDate: () => RelocationDate,
  RelocationSelectDate: () => RelocationSelectDate,
  ReviewRelocationRequest: () => ReviewRelocationRequest,
  StatusRelocationRequest: () => StatusRelocationRequest,
};

/** The screens of the bottom tabs, in their order. */
export const tabs: Record<keyof TabParams, () => ComponentType> = {
  Home: () => Home,
  Account: () => SwipeableTab,
  Support: () => Support,
  Profile: () => Profile,
};
