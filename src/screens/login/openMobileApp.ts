import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { openStore } from '@/platform/openStore';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';

const { mobileApp } = settings;

/** Opens the app for mobile customers, or its page in the store on a phone that lacks it. */
export async function openMobileApp(): Promise<void> {
  const { isHMS } = getStore().getState().persist.deviceInfo;
  if (!(await openAddress(mobileApp.scheme))) await openStore(mobileApp, isHMS);
  logEvent('H31', { info: mobileApp.name });
  logEvent('H08', { appName: mobileApp.name });
}
