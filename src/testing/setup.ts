// React asks the time for every component that it draws, and the preset's clock is a mock that remembers each call.
performance.now = Date.now;

// What a phone has and a test has not.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => require('node:crypto').randomUUID(),
  digestStringAsync: async (_: string, text: string) => require('node:crypto').hash('sha256', text),
}));
// The phone lets the app show notifications. A test taps them by what `onNotificationTap` was given.
jest.mock('expo-notifications/build/NotificationPermissionsModule', () => ({
  __esModule: true,
  default: { getPermissionsAsync: async () => ({ status: 'granted', granted: true }) },
}));
jest.mock('@/platform/showNotification', () => ({
  showNotification: jest.fn(),
  onNotificationTap: jest.fn(),
  clearNotifications: jest.fn(),
}));
jest.mock('expo-intent-launcher', () => ({
  ActivityAction: {},
  startActivityAsync: async () => ({ resultCode: 0 }),
  getApplicationIconAsync: () => Promise.reject(new Error('No such app')),
}));
jest.mock('@/platform/secureStorage', () => {
  const kept = new Map<string, string>();
  return {
    getItem: async (name: string) => kept.get(name) ?? null,
    setItem: async (name: string, value: string) => void kept.set(name, value),
    removeItem: async (name: string) => void kept.delete(name),
  };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
// A row that can be swept aside shows what lies behind it.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => {
  const { createElement, Fragment } = require('react');
  return ({
    children,
    renderRightActions,
  }: import('react-native-gesture-handler/ReanimatedSwipeable').SwipeableProps) =>
    createElement(Fragment, null, renderRightActions?.({} as never, {} as never, { close() {} } as never), children);
});
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// `findWebPage` plays its part.
jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: { ref: import('react').Ref<unknown> }) {
    const { createElement, useImperativeHandle, useState } = require('react');
    const [injected] = useState([]);
    useImperativeHandle(ref, () => ({ injectJavaScript: (script: string) => injected.push(script), goBack() {} }));
    return createElement('WebView', { ...props, injected, testID: 'web view' });
  },
}));
// `findMap` plays its part.
jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: (props: object) => require('react').createElement('Map', { ...props, testID: 'map' }),
  Camera({ ref, ...props }: { ref: import('react').Ref<unknown> }) {
    const { createElement, useImperativeHandle, useState } = require('react');
    const [stop, setStop] = useState();
    useImperativeHandle(ref, () => ({ setStop: async (next: object) => setStop(next) }));
    return createElement('Camera', { ...props, stop, testID: 'camera' });
  },
  Marker: 'Marker',
  ViewAnnotation: 'ViewAnnotation',
  LocationManager: { getCurrentPosition: async () => undefined },
}));
// Glyphs are drawn at once, not after their font has arrived.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
// Documents open as in a browser, by their address.
jest.mock('@/platform/files/pdfFile', () => jest.requireActual('@/platform/files/pdfFile.web'));
// The preset's loader of pictures answers by a callback, where React Native expects a promise.
jest.mock('react-native/Libraries/Image/NativeImageLoaderAndroid', () => ({
  __esModule: true,
  default: { getSize: async () => ({ width: 320, height: 240 }) },
}));
// The preset's network module lacks what a private web view calls as it closes.
require('react-native').NativeModules.Networking.clearCookies = () => {};
// Nothing is laid out here, so a list never gets past its first rows: those are at least the usual ten.
jest.mock('../../node_modules/@react-native/virtualized-lists/Lists/VirtualizedListProps', () => ({
  ...jest.requireActual('../../node_modules/@react-native/virtualized-lists/Lists/VirtualizedListProps'),
  initialNumToRenderOrDefault: (rows = 0) => Math.max(rows, 10),
}));
