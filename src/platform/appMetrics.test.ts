import type { appMetrics as Metrics } from '@/platform/appMetrics';

interface Phone {
  OS: 'ios' | 'android';
  env?: string;
  height?: number;
  statusBar?: number;
}

/** What the app knows of itself on another phone. */
function metricsOn({ OS, env = 'SIT', height = 800, statusBar = 24 }: Phone): typeof Metrics {
  let metrics: typeof Metrics | undefined;
  jest.isolateModules(() => {
    const { Dimensions, Platform, StatusBar } = require('react-native');
    Platform.OS = OS;
    StatusBar.currentHeight = statusBar;
    Dimensions.get = () => ({ width: 390, height });
    jest.doMock('expo-application', () => ({ nativeApplicationVersion: '4.50.0', nativeBuildVersion: '7' }));
    jest.doMock('@/config/backEnd/api', () => ({ isProduction: env === 'PRD' }));
    // A copy, since some of it is measured only when it is read.
    metrics = { ...require('@/platform/appMetrics').appMetrics };
  });
  return metrics as typeof Metrics;
}

test('an iPhone shows the build beside the version, to customers only the version', () => {
  expect(metricsOn({ OS: 'ios' }).version).toBe('4.50.0 build(7)');
  expect(metricsOn({ OS: 'ios' }).appVersionForDisplay()).toBe('4.50.0(7)');
  expect(metricsOn({ OS: 'ios', env: 'PRD' }).appVersionForDisplay()).toBe('4.50.0');
  expect(metricsOn({ OS: 'android' })).toMatchObject({ version: '4.50.0', versionNoBuild: '4.50.0' });
  expect(metricsOn({ OS: 'android' }).appVersionForDisplay()).toBe('4.50.0');
});

test('tells iPhones with a notch by their height', () => {
  expect([667, 812, 844, 896, 926].filter((height) => metricsOn({ OS: 'ios', height }).isHasNotch)).toEqual([
    812, 844, 896,
  ]);
  expect(metricsOn({ OS: 'ios', height: 844 }).statusBarHeight).toBe(44);
});

test('on Android a low status bar lies outside the app', () => {
  expect(metricsOn({ OS: 'android', statusBar: 24 }).deviceHeight).toBe(776);
  expect(metricsOn({ OS: 'android', statusBar: 30 }).deviceHeight).toBe(800);
  expect(metricsOn({ OS: 'ios', statusBar: 24 }).deviceHeight).toBe(800);
});
