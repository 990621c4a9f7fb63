import { Linking } from 'react-native';

import { askForTracking } from '@/platform/permissions/tracking';
import { toggleAllowTrace } from '@/store/analytics/trace';
import { getStore } from '@/store/getStore';

/** The app-tracking permission of iOS, on which analytics depends there. */
export const trackingPermission = {
  /** Asks for it, if it has not been answered yet, and remembers the answer. */
  async condition(): Promise<boolean> {
    const isAllowed = await askForTracking();
    getStore().dispatch(toggleAllowTrace(isAllowed));
    return isAllowed;
  },
  /** The app's page of the system settings, where the answer can be changed. */
  settings: () => Linking.openSettings(),
};
