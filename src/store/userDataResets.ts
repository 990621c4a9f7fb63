import type { Slices } from '@/store/store';
import type { Fate } from '@/store/userData';

const ofThePhone = { kept: 'It tells of the phone or of the app on it.' };
const sameForAll = { kept: 'The back end says the same to everybody.' };

/**
 * What becomes of every slice when its customer leaves: nothing of one is ever shown to the next. A slice without a row
 * does not compile. "emptied" is at sign-out, when a session ends by itself, and before a sign-in; `Fate` has the rest.
 */
export const userDataResets: { [Path in keyof Slices]: Fate<Slices[Path]> } = {
  // core
  // Its dialog and its sheet close by themselves, since a forced update has to stay.
  app: ofThePhone,
  appV2: ofThePhone,
  network: ofThePhone,
  nav: ofThePhone,
  version: sameForAll,
  screenMaintenance: sameForAll,
  deeplink: { keeps: ['deepLinkConfig'] },
  report: 'emptied',
  apilog: 'emptied',
  'persist.tutorial': ofThePhone,
  'persist.appVersion': ofThePhone,
  'persist.theme': ofThePhone,
  'persist.deviceInfo': ofThePhone,
  // identity
  'persist.profile': {
    keeps: ['headerImg', 'businessHeaderImg', 'uniqueId', 'newUniqueId'],
    passesSignIn: ['userType', 'accountMode'],
    isOriginal: true,
  },
  'persist.forceAction': ofThePhone,
  // analytics
  'analytics.firebase': 'emptied',
  'persist.trace': ofThePhone,
  // messages
  'notification.notificationOneSignal': 'emptied',
  'persist.notification': { isOriginal: true },
  'persist.notificationMoe': { isOriginal: true },
  // accounts
  'accounts.details': { goesWithIdentity: true },
  'accounts.accountDetails': { goesWithIdentity: true },
  'accounts.nonOwnerAccount': 'emptied',
  'accounts.favourite': { goesWithIdentity: true },
  'accounts.addon': sameForAll,
  'accounts.changePlan': 'emptied',
  internetUsage: { goesWithIdentity: true },
  'persist.cacheState': { goesWithIdentity: true },
  // bills
  tabro: { goesWithIdentity: true },
  'persist.tabro': { goesWithIdentity: true },
  // payments
  'payment.global': 'emptied',
  'persist.openedPayments': {
    kept: 'Whoever is signed out at the bank may have paid. It tells only who pays for the same, and whose order it was.',
  },
  'payment.paymentGateway': 'emptied',
  'payment.paymentNonOwner': 'emptied',
  'payment.paymentOwner': 'emptied',
  'payment.autopayIpay88': 'emptied',
  'accounts.autoPayForm': 'emptied',
  // home
  'happenings.promotions': sameForAll,
  'persist.greetings': { goesWithIdentity: ['offer', 'eligible', 'mesh6Eligibility'] },
  'persist.quickLinks': 'emptied',
  // offers
  // Home goes on showing the campaign with prizes, which is everybody's.
  'campaign.campaign': { keeps: ['funZelvoContent', 'isLoading', 'hasError'] },
  'campaign.microsite': sameForAll,
  offer: { goesWithIdentity: true },
  // rewards
  'rewards.rewards': { goesWithIdentity: true },
  'rewards.points': { goesWithIdentity: true },
  'persist.points': { goesWithIdentity: true },
  'persist.personalizedrewards': { goesWithIdentity: true },
  'rewards.rebate': { goesWithIdentity: true },
  // activity
  activities: { goesWithIdentity: true },
  // mobileLines
  'accounts.registerProfile': 'emptied',
  'verdo.verdo': 'emptied',
  'verdo.managePlan': 'emptied',
  'accounts.deviceAddOn': 'emptied',
  'accounts.postpaidCOP': 'emptied',
  'accounts.addSupplementaryLines': 'emptied',
  'accounts.supplementaryLine': 'emptied',
  'accounts.topupProducts': 'emptied',
  'accounts.simCard': 'emptied',
  voltia: { goesWithIdentity: true },
  // mobileSignUp
  // A guest chooses a plan and signs in to buy it. What was checked and ordered holds for one identity.
  'ostra.ostra': {
    keeps: ['listOfProduct', 'hasError', 'isLoading'],
    passesSignIn: ['planType', 'selectedPlanName'],
    goesWithIdentity: ['ostraCustomerInfo'],
  },
  'ostra.managePlan': {
    passesSignIn: ['selectedPlantoBuy', 'selectedDevicePlan', 'selectedProductCode'],
    goesWithIdentity: [
      'cart',
      'hasSwitchZelvo',
      'existingPlans',
      'availableCOP',
      'selectedMsisdn',
      'selectedCurrentPlan',
    ],
  },
  'ostra.registerProfile': { passesSignIn: ['referralCode', 'fromDynamicLinkFlag'] },
  // broadbandSignUp
  // A guest chooses a plan and a place and signs in to order. The session token would order in somebody else's name.
  'ostraHome.ostraHome': {
    passesSignIn: [
      'productList',
      'selectedPlan',
      'productIndex',
      'selectedAddon',
      'selectedAddonIndex',
      'selectedSmartDevice',
      'selectedTvPack',
      'selectedTvPackAddonIndex',
    ],
  },
  'ostraHome.address': { passesSignIn: true },
  'ostraHome.order': 'emptied',
  pagination: { passesSignIn: true },
  'ostra.smartMap': { passesSignIn: true },
  // addOns
  'addon.lovAddon': sameForAll,
  'addon.checkAddon': 'emptied',
  'addon.getAddon': { goesWithIdentity: true },
  // A guest opens an offer and signs in to take it.
  'addon.setAddon': { passesSignIn: ['selectedAddon'], goesWithIdentity: true },
  tvPacks: 'emptied',
  frel: 'emptied',
  // entertainment
  tvApps: { goesWithIdentity: true },
  // support
  chat: 'emptied',
  // A guest who follows the link to the survey keeps its error page, with the way to sign in, until they have.
  'ticket.ticket': { passesSignIn: ['hasError'] },
  'maps.wifi': 'emptied',
  'accounts.movingHome': 'emptied',
};
