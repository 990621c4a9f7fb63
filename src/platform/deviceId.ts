import * as Application from 'expo-application';
import { Platform } from 'react-native';

/** An id of this device that stays the same across restarts, and across reinstalls where the platform allows it. */
export const getDeviceId = async (): Promise<string> =>
  (Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';
