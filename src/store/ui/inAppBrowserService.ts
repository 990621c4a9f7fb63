import { openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';

import { isSecure } from '@/config/backEnd/origins';
import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { logEvent } from '@/store/analytics/firebase.requests';
import { showAlert } from '@/store/ui/showAlert';
import { clean } from '@/utils/secrets/clean';

/** Shows outside pages above the app. */
export const inAppBrowserService = {
  async open(address: string): Promise<void> {
    if (address.includes(settings.websiteDomain)) logEvent('O06');
    try {
      if (!isSecure(address)) throw new Error('This address can not be opened.');
      await openBrowserAsync(address, {
        controlsColor: '#EE7201',
        dismissButtonStyle: 'close',
        enableDefaultShareMenuItem: true,
        enableBarCollapsing: true,
        showTitle: true,
        showInRecents: true,
      });
    } catch (error) {
      const { message } = error as Error;
      showAlert(message);
      logEvent('O00', { link: clean(message) });
    }
  },

  /** Ends when the page sends the customer back to the return address, or when they close it. */
  async openWithAuth(address: string, returnAddress?: string): Promise<void> {
    if (!isSecure(address)) return;
    try {
      const result = await openAuthSessionAsync(address, returnAddress, {
        dismissButtonStyle: 'cancel',
        enableDefaultShareMenuItem: true,
        enableBarCollapsing: true,
        showTitle: false,
      });
      if (result.type === 'success' && result.url) await openAddress(result.url);
    } catch {
      await openAddress(address);
    }
  },
};
