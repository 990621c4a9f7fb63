// Lists of request paths, compared as whole texts: "global/app/home" and "/global/app/home" are two paths.

/** Sent without a user token, and outside the token error rules. */
export const endPointsNoAccessTokenReq: readonly string[] = [
  '/global/forceupdate',
  '/billing/accountVerification',
  '/payment/ipay/PFAGuestCreatedetailsVemu',
  '/payment/ipay/PFAGuestCreatedetailsIpay88',
  '/payment/v3/status/guest',
  '/payment/ipay88/status/guest',
  '/notification/send/tac',
  '/notification/verify/tac',
  '/campaign/retrieve-campaign',
  '/catalogue/retrieveMobilePlan',
  '/catalogue/getMobilePlan/v2',
  '/videos',
  '/error',
  '/global/Season/LigaMalaysia/retriveurlvideo',
  '/catalogue/getMobilePlan/v3',
  '/catalogue/getProdList',
  '/catalogue/byOfferingId',
  '/global/Season/fun-zelvo/retrieveContent',
  '/global/Season/rebate-adjustment/eligibility',
  '/global/Season/rebate-adjustment/claims',
  '/coverage/v1/pre/ostra/coordinates/address',
  '/catalogue/v2/home/product/plan',
  '/global/app/page-maintenance',
  'global/app/deeplink',
  '/coverage/v2/pre/ostra/coordinates/address',
  '/notification/submit-feeback-form',
  '/global/v1/maintenance-configs/app',
];

/** A missing token does not sign the user out. */
export const endPointsOptionalAccessToken: readonly string[] = [
  'global/app/home',
  'notification/push-notification/retrieve',
  'notification/push-notification/update',
  '/payment/v2/status/guest',
  '/security/updateprofile',
];

/** Always sent to the DEV gateway, whose key only a DEV build has. */
export const endPointsDev: readonly string[] = [];

/** The home broadband sign-up journey. */
export const endPointsOstraHomeCustomHeader: readonly string[] = [
  '/catalogue/v2/home/product/plan',
  '/order/ostra/create/order',
  '/order/ostra/delete/order',
  '/order/ostra/update/tnps/status',
  '/order/v2/ostra/draft/order/details',
  '/security/v1/store-tac',
  '/security/v2/verify-tac',
];

/** Their query holds a customer's name and words: it is not logged. */
export const endPointsPrivateQuery: readonly string[] = ['/ticket/v1/pre/nes/create'];

/** The mobile order journey. */
export const endPointsQuasorCustomHeader: readonly string[] = [
  '/order/quasor/update-transactions',
  '/order/v2/retrieve/transaction/record',
  '/order/v2/customer/create-order',
  '/order/payment/calculate',
  '/security/convert/idaas-jwt',
  '/profiling/profile/ir-eligibilityCheck',
  '/billing/edit/profile',
];

/** What follows a payment. Only the page that asks for it can tell how it went, and bring its order to the operator. */
export const endPointsAfterPayment: readonly string[] = [
  '/payment/v3/status',
  '/payment/ipay88/status',
  '/payment/v2/status/guest',
  '/profiling/profile/addon/activation',
  '/payment/v1/ostra-status',
  '/payment/5g/device-add-on/ostra-status',
  '/security/convert/idaas-jwt',
  'order/5g/transaction/device-add-on/update',
  '/order/v2/customer/create-order',
  '/order/changeOfPlan',
  '/order/5g/device/softbundle/add',
  '/order/5g/plan/change-of-plan',
  '/order/5g/supplementarylines/add-member-supplementary',
];

/** Whatever places, saves, changes or cancels an order that My Activity lists. */
export const endPointsChangingOrders: readonly string[] = [
  // Home broadband: sign-up, change of plan, add-ons, appointments.
  '/order/ostra/create/order',
  '/order/v1/mivra/submit-order',
  '/order/addon/create-order',
  '/order/appointment/update',
  'order/appointment/update',
  '/order/appointment/v1/postpone-appointment',
  // The mobile sign-up, which is listed as a draft from its first step on.
  '/order/quasor/update-transactions',
  '/order/v2/customer/create-order',
  '/order/changeOfPlan',
  // Lines that the customer has.
  '/order/5g/device/softbundle/add',
  '/order/5g/plan/change-of-plan',
  '/order/5g/supplementarylines/add-member-supplementary',
  '/order/mobile/sim-replacement/swapsim',
];
