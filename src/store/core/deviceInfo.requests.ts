import * as Device from 'expo-device';

import { appMetrics } from '@/platform/appMetrics';
import { getDeviceId } from '@/platform/deviceId';
import { mobileServices } from '@/platform/mobileServices';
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

export const getDeviceInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(
    deviceInfoSet({
      deviceId: await getDeviceId(),
      deviceModel: appMetrics.deviceModel,
      systemName: Device.osName ?? '',
      systemVersion: appMetrics.systemVersion,
    }),
  );
};
