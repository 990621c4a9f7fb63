import { ASSETS } from '@/config/look/assets';

/** The shortcuts of Home that the app knows, by their titles. */
export const quickLinks = {
  'Link Account': { picture: ASSETS.addAccount, desc: 'Manage other accounts' },
  Notifications: { picture: ASSETS.notifications, desc: 'Get updates from us' },
  'Pay Bills': { picture: ASSETS.payBills, desc: 'Pay your zelvo account' },
  'Pay For Anyone': { picture: ASSETS.payForAnyone, desc: 'Help others to pay bill' },
  Fixora: { picture: ASSETS.fixora, desc: 'Troubleshoot your zelvo' },
  'Chat With Us': { picture: ASSETS.chatWithUs, desc: 'Get support or enquiries related to zelvo' },
  'Submit Feedback': { picture: ASSETS.submitFeedback, desc: 'Write to us and share your thoughts' },
  'Internet Usage': { picture: ASSETS.internetUsage, desc: 'See your internet usage' },
  'Wi-Fi Locator': { picture: ASSETS.wifiLocator, desc: 'Connect with nearest wifi' },
  'Zelvo TV': { picture: ASSETS.zelvoTv, desc: 'Stream anytime anywhere' },
} as const;

export type QuickLinkTitle = keyof typeof quickLinks;

/** The back end may send links that this app does not know. */
export const isQuickLink = (title: string): title is QuickLinkTitle => Object.hasOwn(quickLinks, title);
