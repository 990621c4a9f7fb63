import { accountRoutes } from './accounts/accounts.routes';
import { billingProfileRoutes } from './accounts/billingProfile.routes';
import { changePlanRoutes } from './accounts/changePlan.routes';
import { lineRoutes } from './accounts/lines.routes';
import { linkedAccountRoutes } from './accounts/linkedAccounts.routes';
import { serviceRoutes } from './accounts/services.routes';
import { activityRoutes } from './activity/activity.routes';
import { appointmentRoutes } from './activity/appointment.routes';
import { addOnRoutes } from './addOns/addOns.routes';
import { installationRoutes } from './addOns/installation.routes';
import { addOnOrderRoutes } from './addOns/orders.routes';
import { tvPackRoutes } from './addOns/tvPacks';
import { billingRoutes } from './bills/billing.routes';
import { homeCatalogueRoutes } from './broadbandSignUp/catalogue.routes';
import { homeOrderRoutes } from './broadbandSignUp/orders.routes';
import { premiseRoutes } from './broadbandSignUp/places.routes';
import { homeSessionRoutes } from './broadbandSignUp/session.routes';
import { codeRoutes } from './core/codes.routes';
import { coreRoutes } from './core/core.routes';
import { valueListRoutes } from './core/valueLists.routes';
import { webFormRoutes } from './core/webForms.routes';
import { netflixRoutes } from './entertainment/netflix.routes';
import { streamingOrderRoutes } from './entertainment/orders.routes';
import { linkedStreamingRoutes, streamingRoutes } from './entertainment/streaming.routes';
import { homeRoutes } from './home/home.routes';
import { identityRoutes } from './identity/identity.routes';
import { messageRoutes } from './messages/messages.routes';
import { mobileCatalogueRoutes } from './mobileLines/catalogue.routes';
import { customerRoutes } from './mobileLines/checkout/customer.routes';
import { deliveryRoutes } from './mobileLines/checkout/delivery.routes';
import { lineOrderRoutes } from './mobileLines/checkout/orders.routes';
import { recordRoutes } from './mobileLines/checkout/record.routes';
import { deviceRemovalRoutes } from './mobileLines/deviceRemoval.routes';
import { numberRoutes } from './mobileLines/numbers.routes';
import { lineAddOnRoutes } from './mobileLines/services/addOns.routes';
import { simCardRoutes } from './mobileLines/services/simCard.routes';
import { subsidyRoutes } from './mobileLines/services/subsidy.routes';
import { validityRoutes } from './mobileLines/validity.routes';
import { signUpCatalogueRoutes } from './mobileSignUp/catalogue.routes';
import { signUpCustomerRoutes } from './mobileSignUp/customer.routes';
import { signUpNumberRoutes } from './mobileSignUp/numbers.routes';
import { signUpOrderRoutes } from './mobileSignUp/orders.routes';
import { transactionRoutes } from './mobileSignUp/transactions.routes';
import { offerRoutes } from './offers/offers.routes';
import { autopayRoutes } from './payments/autopay/autopay.routes';
import { paymentRoutes } from './payments/payments.routes';
import { rebateRoutes } from './rewards/rebates.routes';
import { reportRoutes } from './rewards/report.routes';
import { rewardRoutes } from './rewards/rewards.routes';
import { hotspotRoutes } from './support/hotspots.routes';
import { supportRoutes } from './support/support.routes';
import type { Route, Routes } from './types';

/** Every operation that the app calls. The endpoint table knows more. */
export const routes: Routes = {
  // core
  ...coreRoutes,
  ...valueListRoutes,
  ...codeRoutes,
  ...webFormRoutes,
  // identity
  ...identityRoutes,
  // messages
  ...messageRoutes,
  // accounts
  ...accountRoutes,
  ...billingProfileRoutes,
  ...serviceRoutes,
  ...lineRoutes,
  ...linkedAccountRoutes,
  ...changePlanRoutes,
  // bills
  ...billingRoutes,
  // payments
  ...paymentRoutes,
  ...autopayRoutes,
  // home
  ...homeRoutes,
  // offers
  ...offerRoutes,
  // rewards
  ...rewardRoutes,
  ...reportRoutes,
  ...rebateRoutes,
  // activity
  ...activityRoutes,
  ...appointmentRoutes,
  // mobileLines
  ...mobileCatalogueRoutes,
  ...validityRoutes,
  ...numberRoutes,
  ...deviceRemovalRoutes,
  ...customerRoutes,
  ...deliveryRoutes,
  ...recordRoutes,
  ...lineOrderRoutes,
  ...lineAddOnRoutes,
  ...subsidyRoutes,
  ...simCardRoutes,
  // mobileSignUp
  ...signUpCatalogueRoutes,
  ...signUpCustomerRoutes,
  ...signUpNumberRoutes,
  ...transactionRoutes,
  ...signUpOrderRoutes,
  // broadbandSignUp
  ...homeCatalogueRoutes,
  ...homeSessionRoutes,
  ...homeOrderRoutes,
  ...premiseRoutes,
  // addOns
  ...addOnRoutes,
  ...installationRoutes,
  ...addOnOrderRoutes,
  ...tvPackRoutes,
  // entertainment
  ...streamingRoutes,
  ...streamingOrderRoutes,
  ...netflixRoutes,
  // support
  ...supportRoutes,
  ...hotspotRoutes,
};

/** What lies at addresses that answers give, by path. It asks for key and token like the rest. */
export const linkedRoutes: Record<string, Route> = { ...linkedStreamingRoutes };
