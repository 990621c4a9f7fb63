/*
 * Keeps two independent facts about the phone: whose mobile services it has and what device it is.
 * Each action patches its own part, so they may arrive in either order.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

export interface MobileServices {
  /**
   * Null means not found out yet, which is different from false.
   */
  isHMS: boolean | null;
  isGMS: boolean | null;
}

interface DeviceFacts {
  deviceId: string;
  deviceModel: string;
  systemName: string;
  systemVersion: string;
}

export const androidServicesSet = createAction<MobileServices>('persist/SET_ANDROID_SERVICES');
export const deviceInfoSet = createAction<DeviceFacts>('persist/GET_DEVICE_INFO');

/**
 * The cast widens the nulls to the types that come later.
 */
const noDevice = { isHMS: null, isGMS: null, deviceInfo: null } as MobileServices & { deviceInfo: DeviceFacts | null };

export const deviceInfo = createReducer(noDevice, (on) =>
  on
    .addCase(androidServicesSet, (state, { payload: { isHMS, isGMS } }) => patch(state, { isHMS, isGMS }))
    .addCase(deviceInfoSet, (state, { payload }) => patch(state, { deviceInfo: payload })),
);
