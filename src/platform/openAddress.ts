import { Linking, Platform } from 'react-native';

import { isSecure } from '@/config/origins';
import { settings } from '@/config/settings';

/** Stores, settings pages, the phone, and the apps that the operator names. Nothing else opens by a scheme of its own. */
const schemes = [
  ...['tel:', 'mailto:', 'dodirad:', 'app-settings:', 'market:', 'itms-apps:', 'appmarket:'],
  ...[settings.mobileApp.scheme, settings.tvApp.iosMarketUrlScheme].map((address) => address.replace(/:.*/, ':')),
];

export const mayOpen = (address: string) =>
  isSecure(address) || schemes.some((scheme) => address.toLowerCase().startsWith(scheme.toLowerCase()));

/** The only function that opens an address outside the app. Gives whether it did. */
export async function openAddress(address: string): Promise<boolean> {
  if (!mayOpen(address)) return false;
  if (Platform.OS === 'web') return window.open(address, '_blank', 'noopener') !== undefined;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
