import { Linking, Platform } from 'react-native';

import { isSecure } from '@/config/backEnd/origins';
import { settings } from '@/config/settings';
import { followLink } from '@/platform/links';

/** Stores, settings pages, the phone, and the apps that the operator names. Nothing else opens by a scheme of its own. */
const schemes = [
  ...['tel:', 'mailto:', 'app-settings:', 'market:', 'itms-apps:', 'appmarket:'],
  ...[settings.mobileApp.scheme, settings.tvApp.scheme, settings.shareTargets.facebook.appLink].map((address) =>
    address.replace(/:.*/, ':'),
  ),
];

const mayOpen = (address: string) =>
  isSecure(address) || schemes.some((scheme) => address.toLowerCase().startsWith(scheme.toLowerCase()));

/** Opens an address that has been checked, and gives whether anything took it. */
export async function open(address: string): Promise<boolean> {
  if (Platform.OS === 'web') {
    window.open(address, '_blank', 'noopener');
    return true;
  }
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}

// Nothing else than these two functions and `openApp` leads out of the app. They give whether they did.

/** Opens an address that the operator or the app itself gave. */
export async function openAddress(address: string): Promise<boolean> {
  if (/^dodirad:/i.test(address)) return followLink(address);
  // A browser has no other apps: their schemes would leave an empty page behind.
  const isForBrowser = isSecure(address) || /^(mailto|tel):/i.test(address);
  return mayOpen(address) && (isForBrowser || Platform.OS !== 'web') && open(address);
}

/**
 * Opens an address that is still asked for; an empty one stands for none. Safari lets the app open a window only during
 * the tap itself: so there it opens empty, and goes on when the answer is in.
 */
export async function openAnswer(answer: Promise<string>): Promise<void> {
  const page = Platform.OS === 'web' ? window.open() : null;
  const address = await answer;
  if (page && isSecure(address)) {
    page.opener = null;
    page.location.replace(address);
  } else {
    page?.close();
    await openAddress(address);
  }
}

/** Opens what a message or a campaign names. Anybody may have written that: nothing but a web page opens. */
export const openWebPage = async (address: string): Promise<boolean> =>
  /^https?:\/\/[^\s/]/i.test(address) && open(address);
