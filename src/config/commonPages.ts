/*
 * Holds the wording, picture and buttons of the pages that stand in for content which is empty,
 * blocked or failed. A screen names a state by its key and gets one row back, so texts change here
 * without touching any screen. The keys come from the table itself, while the row type checks what
 * stands under them. The table is plain data: filling in `{param}` and choosing between the bodies
 * for guests and customers is left to whoever reads it.
 */
import type { pagePictures } from '@/config/look/assets';

/** What a page can show under its text, in this order. */
export type PageElement =
  | 'notificationSteps'
  | 'idCard'
  | 'services'
  | 'assistance'
  | 'openSettings'
  | 'loginNow'
  | 'browseDeals'
  | 'validateService'
  | 'updateId'
  | 'tryAgain'
  | 'website'
  | 'liveChatSupport'
  | 'liveChatContact'
  | 'diagnostics'
  | 'errorLine'
  | 'payNow'
  | 'backToHome'
  | 'switchToZelvo';

/** One state of a page that has nothing else to show. `{param}` stands for the text that the screen passes. */
interface CommonPageRow {
  /**
   * Must be a key of `pagePictures`, so a misspelt or removed picture fails at compile time. The
   * import is for types only and loads no image here. Several states may share a picture, as the
   * three unlike `isNoValidationRewards` do with 'page_novalidation', so replacing one changes all
   * the pages that use it.
   */
  picture: keyof typeof pagePictures;
  /**
   * The one text that no row may leave out. It may hold `\n` to force a line break, and `{param}`
   * too: `activityTrackerCancelled` puts it between angle brackets, so the text 'Fibre' would give
   * 'Your order for <Fibre> has been cancelled'. Whatever shows a title has to cope with both.
   */
  title: string;
  /**
   * May be missing, as in `activityTrackerCancelled`, whose title says everything, so a reader has
   * to handle undefined. It may also be nothing but the placeholder: in `cbprServiceTenure` the
   * body is '{param}', and the page has no explanation of its own unless the screen passes one.
   */
  body?: string;
  /** For a customer whose services are known but did not load. */
  customerBody?: string;
  /**
   * Stands for `body` when nobody is signed in, since a text about missing subscriptions or claims
   * would mislead somebody whose data was never asked for. The rows that have one also leave a way
   * to sign in: they either list 'loginNow' or name no elements and so fall under the default.
   * Keep that pairing when adding one, because these texts tell the reader to log in.
   */
  signedOutBody?: string;
  /** A guest sees picture and title too, and not only the text. */
  isForGuests?: true;
  /** Without them: the way to sign in and, where there is one, the retry. */
  elements?: readonly PageElement[];
}

/**
 * The wording shared by the general failures. `error` and `errorNoButton` spread all of it and
 * differ only in that the second has no 'loginNow', while `isDocumentUnavailable` borrows the
 * title alone. `as const` keeps the picture as the literal 'page_error'; as a plain string it
 * would not fit the keys of `pagePictures`, and the rows that spread it would no longer compile.
 */
const error = {
  picture: 'page_error',
  title: 'Uh oh! Something went wrong',
  body: "It's okay, we've got you covered!",
} as const;

/**
 * `satisfies` checks the rows against `CommonPageRow` but keeps their exact keys, which an
 * annotation as `Record<string, CommonPageRow>` would widen to any string. Lists in `elements`
 * follow the order of `PageElement`; the compiler checks the names but not that order, so keep to
 * it by hand. Leaving `elements` out is not the same as an empty list: it asks for the default,
 * sign-in and a possible retry. Inside the table, `...error` means the constant above and not the
 * row of the same name.
 */
const rows = {
  isEmptyPage: {
    picture: 'page_empty',
    title: "It's quiet here...",
    body: "There's no activity recorded so far. Go on, explore cool things you can do with the app.",
    signedOutBody: 'Login now to view your activity',
  },
  isComingSoonPage: {
    picture: 'page_comingsoon',
    title: 'Keep a lookout for it.',
    body: 'Something awesome is coming your way.',
  },
  isNoServicePageAccount: {
    picture: 'page_nosvcs',
    title: 'Unable to Proceed',
    body: "Looks like you haven't subscribed to anything yet or you might have entered a wrong ID",
    customerBody: 'There is some problem, please press the refresh button to try again',
    signedOutBody: 'Login now to manage your accounts.',
    elements: ['idCard', 'services', 'loginNow', 'tryAgain'],
  },
  isNoServicePagePay: {
    picture: 'noacct_bills',
    title: 'Whoopsie!',
    body: "Looks like you haven't subscribed to anything yet or you might have entered a wrong ID",
    signedOutBody: 'Login now to pay your Zelvo bills.',
    elements: ['idCard', 'services', 'loginNow', 'tryAgain'],
  },
  isNoServicePageInternet: {
    picture: 'page_nosvcs',
    title: 'Whoopsie!',
    body: "Looks like you haven't subscribed to anything yet or you might have entered a wrong ID",
    signedOutBody: 'Login now to view and monitor your internet usage.',
    elements: ['idCard', 'services', 'loginNow', 'tryAgain'],
  },
  isNoRewardsClaim: {
    picture: 'noRewards_claim',
    title: 'Looks like you have not\n claimed any deals yet...',
    body: "Grab your's now at All Deal's page.",
    signedOutBody: 'Login now to enjoy your rewards',
    elements: ['loginNow', 'browseDeals', 'tryAgain'],
  },
  isNoRewardsPickedForYou: {
    picture: 'noRewards_pickedforyou',
    title: 'Need more? No worries.',
    body: 'Do checkout this space for more rewards coming to you soon.',
    signedOutBody: 'Login now to enjoy your rewards',
  },
  isUnlimitedPlan: {
    picture: 'unlimited_plan',
    title: 'Awesome!',
    body: "You're now experiencing non-stop calls. SMS is pay per use at RM0.15/SMS",
  },
  isUnlimitedDataPlan: {
    picture: 'unlimited_plan',
    title: 'Awesome!',
    body: "You're now experiencing unlimited data.",
  },
  isNoNotification: {
    picture: 'noNotifications',
    title: "It's so lonely here...",
    body: 'You do not have any notifications. Come back soon?',
    elements: ['tryAgain'],
  },
  isPushNotificationOff: {
    picture: 'noNotifications',
    title: 'Turn on notifications?',
    body: 'Enable notification to allow my Zelvo to keep you updated about your bill, your rewards, your payment and more.',
    elements: ['notificationSteps', 'openSettings', 'tryAgain'],
  },
  isNoInternetConnection: {
    picture: 'no_internet_connection',
    title: 'Whoopsie!',
    body: 'Something has gone wrong with the internet connection. Try checking your internet settings.',
  },
  isNoValidationPay: {
    picture: 'page_novalidation',
    title: 'Yeayy!\nOne more step to start paying your bills',
    body: "But first, validate your profile so we know you're you.",
    elements: ['loginNow', 'validateService', 'tryAgain'],
  },
  isNoValidationAccount: {
    picture: 'page_novalidation',
    title: 'Yeayy!\nOne more step to view your account',
    body: "But first, validate your profile so we know you're you.",
    elements: ['loginNow', 'validateService', 'tryAgain'],
  },
  isNoValidationActivity: {
    picture: 'page_novalidation',
    title: 'Yeayy!\nOne more step to view your activity',
    body: "But first, validate your profile so we know you're you.",
    elements: ['loginNow', 'validateService', 'tryAgain'],
  },
  isNoValidationRewards: {
    picture: 'noRewards_claim',
    title: 'Life without rewards is so boring',
    body: 'But first, validate your profile to enjoy your rewards.',
    elements: ['loginNow', 'validateService', 'tryAgain'],
  },
  isNoPFAHistory: {
    picture: 'page_nopaymenthistory',
    title: "Looks like you haven't made any\npayment for anyone yet",
    body: 'Pay bills for your friends & family now',
    elements: ['loginNow', 'tryAgain', 'payNow'],
  },
  isNoIDFound: {
    picture: 'noID',
    title: 'Whoopsie!',
    body: 'Looks like you have not updated your ID number\nto enable us to get your account details.',
    elements: ['loginNow', 'updateId', 'tryAgain'],
  },
  isNoIDFoundLinkAccount: {
    picture: 'noID',
    title: 'Whoopsie!',
    body: 'Looks like you have not updated your ID number\nto enable for link your account.',
    elements: ['loginNow', 'updateId', 'tryAgain'],
  },
  ostraNoNumberFound: {
    picture: 'noNumberShow',
    title: 'Whoopsie!',
    body: 'Seems like your favourite number already taken. keep hunting',
  },
  ostraAvailableNumberError: {
    picture: 'page_error',
    title: 'Uh oh! Something went wrong',
    body: 'Thanks for your patience while we put the pieces back together.',
  },
  activityTrackerCancelled: {
    picture: 'activity-cancel',
    title: 'Your order for <{param}> has been cancelled',
    elements: ['assistance', 'loginNow', 'tryAgain'],
  },
  isErrorFetchBillArchival: {
    picture: 'page_error',
    title: 'Uh oh! Something went wrong',
    body: 'Thanks for your patience while we put the pieces back together.',
    elements: ['loginNow', 'tryAgain', 'errorLine'],
  },
  isBillNotAvailable: {
    picture: 'page_nopaymenthistory',
    title: 'It seems that you do not have an active account.',
    body: 'Bill rebate is only applicable to users who have an active Zelvo account with a ready bill.',
  },
  isNotEligibleAddon: {
    picture: 'page_error',
    title: 'Unable to proceed',
    body: 'This may due to you have reached the limit of add-ons for this account, your account is not applicable for device add-on, or you may have an outstanding bill.',
    elements: ['loginNow', 'tryAgain', 'liveChatContact', 'backToHome'],
  },
  isAddOnNotAvailable: {
    picture: 'page_inflightorder',
    title: 'Thank you for your interest',
    body: 'Currently, there is no available add ons for your subscription.',
  },
  isMeshAddOnNotAvailable: {
    picture: 'page_inflightorder',
    title: 'Thank you for your interest',
    body: 'Currently, add-on MESH Wi-Fi 6 is available for 100Mbps and above only.',
  },
  isPlanNotAvailable: {
    picture: 'page_inflightorder',
    title: 'Thank you for your interest',
    body: 'This plan is no longer available. Please take a look at our other plans.',
    isForGuests: true,
    elements: ['backToHome'],
  },
  isPendingOrder: {
    picture: 'page_inflightorder',
    title: 'Thank you for your interest',
    body: 'It seems that you already have an order with us. We are unable to process new order until your existing order is completed in our system.',
    elements: ['loginNow', 'tryAgain', 'liveChatSupport', 'backToHome'],
  },
  cbprServiceTenure: {
    picture: 'page_inflightorder',
    title: 'Thank you for your interest',
    body: '{param}',
    elements: ['loginNow', 'tryAgain', 'liveChatSupport', 'backToHome'],
  },
  openOrderExists: {
    picture: 'page_inflightorder',
    title: 'Thank you for your interest',
    body: 'However, currently your request cannot be completed',
    elements: ['loginNow', 'tryAgain', 'liveChatSupport'],
  },
  noEligiblePlan: {
    picture: 'page_error',
    title: 'Unable to proceed',
    body: 'Add on services are only applicable to certain plans. At the moment, your current plan(s) subscription is not eligible for any add on.',
  },
  freeWifiNeedLogin: {
    picture: 'common-wifiatzelvo-notlogin',
    title: 'Enjoy FREE WiFi from Zelvo',
    body: 'Login now to enjoy wifi connection',
    isForGuests: true,
  },
  ostraSwitchToZelvo: {
    picture: 'common-switchsim',
    title: 'Thank you for your interest',
    body: 'Please take note that you will be subscribing to Zelvo Mobile™ 99 Promotion plan at RM59/month first for you to complete the port-in process.',
    elements: ['loginNow', 'tryAgain', 'switchToZelvo'],
  },
  isDocumentUnavailable: {
    picture: 'page_error',
    title: error.title,
    body: 'This document can not be opened right now. Please try again.',
    elements: ['tryAgain'],
  },
  error: { ...error, elements: ['loginNow', 'tryAgain', 'website', 'diagnostics'] },
  errorNoButton: { ...error, elements: ['tryAgain', 'website', 'diagnostics'] },
} as const satisfies Record<string, CommonPageRow>;

/**
 * Grows and shrinks with the table: a new row is a valid name at once, and removing or renaming
 * one breaks every typed use of the old name at compile time. That is why the names are not listed
 * a second time.
 */
export type CommonPageType = keyof typeof rows;

/**
 * The same object under a wider type. In `rows` each entry has only the fields written in it, so
 * reading `customerBody` from an arbitrary row would not compile; here the optional fields can be
 * read on any row and may be undefined. The keys stay exact, so a lookup by `CommonPageType`
 * always finds a row.
 */
export const commonPages: Record<CommonPageType, CommonPageRow> = rows;
