import { osName } from 'expo-device';
import { Platform } from 'react-native';

import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { getDeviceId } from '@/platform/deviceId';
import { openStore } from '@/platform/openStore';
import { mobileServices } from '@/platform/vendors/mobileServices';
import { androidServicesSet, deviceInfoSet, type MobileServices } from '@/store/core/deviceInfo';
import { getStore } from '@/store/getStore';
import type { AppThunk } from '@/store/store';

/** Finds out whose mobile services to use. */
export async function checkMobileServices(): Promise<MobileServices | undefined> {
  try {
    const isHMS = await mobileServices.hasHuawei();
    const services = { isHMS, isGMS: !isHMS };
    getStore().dispatch(androidServicesSet(services));
    return services;
  } catch {
    return undefined;
  }
}

/** This app's page in the store of the phone, where it can be rated. */
export async function openOwnStorePage(): Promise<void> {
  const services = await checkMobileServices();
  if (services) await openStore(settings.stores, services.isHMS);
}

export const getDeviceInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(
    deviceInfoSet({
      deviceId: await getDeviceId(),
      deviceModel: appMetrics.deviceModel,
      // On some Android phones the package gives the fingerprint of its build as the name.
      systemName: Platform.OS === 'android' ? 'Android' : (osName ?? ''),
      systemVersion: appMetrics.systemVersion,
    }),
  );
};
