import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';

import { appMetrics } from '@/platform/appMetrics';
import { openAddress } from '@/platform/openAddress';

/** This app's page in the system settings, where only the customer can change what it may show. */
export async function openNotificationSettings(): Promise<void> {
  if (appMetrics.isIos) await openAddress('app-settings:');
  else {
    const extra = { 'android.provider.extra.APP_PACKAGE': applicationId };
    await startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, { extra }).catch(() => undefined);
  }
}
