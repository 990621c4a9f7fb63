import { Platform } from 'react-native';

import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { openAddress } from '@/platform/openAddress';

export interface StoreIds {
  appStoreId: string;
  appGalleryId: string;
  playStoreId: string;
}

/** An app's page in the store of this phone. */
export function openStore(
  { appStoreId, appGalleryId, playStoreId }: StoreIds,
  isHMS: boolean | null,
): Promise<boolean> {
  if (Platform.OS === 'web') return openAddress(settings.downloadLink);
  if (appMetrics.isIos) return openAddress(`itms-apps://apps.apple.com/us/app/id${appStoreId}`);
  if (isHMS) return openAddress(`appmarket://details?id=${appGalleryId}`);
  return openAddress(`market://details?id=${playStoreId}&hl=en`);
}
