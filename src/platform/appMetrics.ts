import * as Application from 'expo-application';
import { DeviceType, deviceType, modelId, modelName, osVersion } from 'expo-device';
import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { isProduction } from '@/config/backEnd/api';
import { version as manifestVersion } from '../../package.json';

const isIos = Platform.OS === 'ios';
const appVersion = Application.nativeApplicationVersion ?? manifestVersion;
const build = Application.nativeBuildVersion ?? '1';
const screenHeight = Dimensions.get('screen').height;
const topInset = initialWindowMetrics?.insets.top ?? 0;

const isHasNotch = isIos ? screenHeight >= 812 && screenHeight <= 896 : topInset > 30;
const isIphoneX = isIos && isHasNotch;

/** What the app knows of itself and of the phone. A browser counts as an Android phone. */
export const appMetrics = {
  version: isIos ? `${appVersion} build(${build})` : appVersion,
  versionNoBuild: appVersion,
  appVersionForDisplay: () => (isIos ? appVersion + (isProduction ? '' : `(${build})`) : manifestVersion),
  // A browser takes long to work out what it runs on: it is asked only when somebody wants to know.
  get deviceModel(): string {
    return modelId ?? modelName ?? 'Browser';
  },
  get systemVersion() {
    return osVersion ?? '';
  },
  platform: isIos ? ('ios' as const) : ('android' as const),
  isIos,
  get isTablet() {
    return deviceType === DeviceType.TABLET;
  },
  isHasNotch,
  isIphoneX,
  isDynamicIsland: isIos && topInset >= 59,
  statusBarHeight: isIphoneX ? 44 : isIos ? 20 : 0,
  screenHeight,
  get deviceHeight() {
    const height = Dimensions.get('window').height;
    const statusBar = isIos ? 0 : (StatusBar.currentHeight ?? 0);
    return statusBar <= 27 ? height - statusBar : height;
  },
  get screenWidth() {
    return Dimensions.get('window').width;
  },
};

/** Sizes come in pairs: the first for a pixel ratio up to the limit, the second above it. */
export const dense = (low: number, high: number, limit = 2) => (PixelRatio.get() <= limit ? low : high);
