import { ASSETS } from '@/config/assets';

const pictures = {
  'Link Account': ASSETS.addAccount,
  Notifications: ASSETS.notifications,
  'Pay Bills': ASSETS.payBills,
  'Pay For Anyone': ASSETS.payForAnyone,
  Fixora: ASSETS.fixora,
  'Chat With Us': ASSETS.chatWithUs,
  'Submit Feedback': ASSETS.submitFeedback,
  'Internet Usage': ASSETS.internetUsage,
  'Wi-Fi Locator': ASSETS.wifiLocator,
  'Zelvo TV': ASSETS.zelvoTv,
};

/** The picture of a quick link, told by its title. The back end may send links that this app does not know. */
export const quickLinkPicture = (title: string) =>
  Object.hasOwn(pictures, title) ? pictures[title as keyof typeof pictures] : undefined;
