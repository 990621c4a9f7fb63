import { Platform } from 'react-native';

import type { PushMessage } from '@/platform/vendors/messageTypes';

const isIos = Platform.OS === 'ios';

const granted = { status: 'granted', granted: true, canAskAgain: true };
const open = { status: 'denied', granted: false, canAskAgain: true };
const refused = { status: 'denied', granted: false, canAskAgain: false };

interface Shown {
  request: { content: { title: string; body: string }; trigger: object | null };
}

/** The native half of the package, as its sources say. */
const mockPhone = {
  __expo_module_name__: 'ExpoNotifications',
  listeners: new Map<string, Set<(event: never) => unknown>>(),
  emit(name: string, event: unknown) {
    for (const listener of this.listeners.get(name) ?? []) listener(event as never);
  },
  addListener(name: string, listener: (event: never) => unknown) {
    const all = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, all.add(listener));
    return { remove: () => all.delete(listener) };
  },

  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),

  channels: new Map<string, { importance: number }>(),
  async setNotificationChannelAsync(id: string, channel: { importance: number }) {
    this.channels.set(id, channel);
  },

  coming: [] as Shown[],
  shown: [] as Shown[],
  async scheduleNotificationAsync(identifier: string, { data, ...rest }: { data: object }, trigger: object | null) {
    const isKept = Object.values(data).every((value) => typeof value === 'string');
    if (!isKept || (!isIos && !this.channels.has((trigger as { channelId: string }).channelId)))
      throw new Error('Refused');
    const content = isIos ? { ...rest, data } : { ...rest, dataString: JSON.stringify(data) };
    this.coming.push({ request: { identifier, content, trigger } } as never);
    this.emit('onHandleNotification', { id: identifier, notification: this.coming.at(-1) });
  },
  async handleNotificationAsync(_: string, behavior: { shouldShowBanner: boolean; shouldPlaySound: boolean }) {
    const notification = this.coming.pop();
    if (notification && behavior.shouldShowBanner && behavior.shouldPlaySound) this.shown.push(notification);
  },
  async dismissAllNotificationsAsync() {
    this.shown = [];
  },

  lastTap: null as unknown,
  getLastNotificationResponse: () => mockPhone.lastTap,
  clearLastNotificationResponse() {
    this.lastTap = null;
  },
  tap(notification: unknown) {
    this.lastTap = { notification };
    this.emit('onDidReceiveNotificationResponse', this.lastTap);
  },
};

const mockModule = () => ({ __esModule: true, default: mockPhone });
jest.mock('expo-notifications/build/NotificationChannelManager', () => mockModule());
jest.mock('expo-notifications/build/NotificationPermissionsModule', () => mockModule());
jest.mock('expo-notifications/build/NotificationPresenterModule', () => mockModule());
jest.mock('expo-notifications/build/NotificationScheduler', () => mockModule());
jest.mock('expo-notifications/build/NotificationsEmitterModule', () => mockModule());
jest.mock('expo-notifications/build/NotificationsHandlerModule', () => mockModule());
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: jest.fn() }));
const mockStorage = new Map<string, string>();
jest.mock('@/platform/secureStorage', () => ({
  getItem: async (name: string) => mockStorage.get(name) ?? null,
  setItem: async (name: string, value: string) => void mockStorage.set(name, value),
}));

/** The app is started anew: of what it knew, only the phone's part is left. */
function startApp() {
  mockPhone.listeners.clear();
  jest.resetModules();
  return {
    ...(jest.requireActual('@/platform/showNotification') as typeof import('@/platform/showNotification')),
    ...(require('@/platform/permissions/notificationPermission') as typeof import('@/platform/permissions/notificationPermission')),
    ...(require('@/platform/permissions/tracking') as typeof import('@/platform/permissions/tracking')),
  };
}

const bill: PushMessage = {
  notificationId: 'n-1',
  title: null,
  body: 'Your bill is ready',
  additionalData: { code: '4' },
};
const billShown = { title: bill.title, body: bill.body, from: 'push', message: bill } as const;

beforeEach(() => {
  Object.assign(mockPhone, { shown: [], lastTap: null });
  mockStorage.clear();
});

test.each([
  ['has not answered', open, 1, false],
  ['allows them', granted, 0, true],
  ['has refused for good', refused, 0, false],
])('a customer who %s', async (_, answer, questions, areEnabled) => {
  mockPhone.getPermissionsAsync.mockResolvedValue(answer);
  mockPhone.requestPermissionsAsync.mockClear().mockResolvedValue(answer);
  await startApp().askForNotifications();
  const app = startApp();
  await app.askForNotifications();
  expect(mockPhone.requestPermissionsAsync).toHaveBeenCalledTimes(questions);
  expect(await app.areNotificationsEnabled()).toBe(areEnabled);
});

test('the question waits until the one about tracking is answered', async () => {
  const app = startApp();
  const { requestTrackingPermissionsAsync } = jest.requireMock('expo-tracking-transparency');
  let answer = (_: object): void => undefined;
  requestTrackingPermissionsAsync.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  mockPhone.getPermissionsAsync.mockResolvedValue(open);
  mockPhone.requestPermissionsAsync.mockClear();

  const tracking = app.askForTracking();
  const notifications = app.askForNotifications();
  await new Promise(process.nextTick);
  expect(mockPhone.requestPermissionsAsync).not.toHaveBeenCalled();
  answer({ granted: false });
  expect(await tracking).toBe(false);
  await notifications;
  expect(mockPhone.requestPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('a message is shown, and a tap opens it once, also when that starts the app', async () => {
  const app = startApp();
  const opened = jest.fn();
  app.onNotificationTap('push', () => undefined);
  app.onNotificationTap('push', opened);
  await app.showNotification(billShown);
  expect(mockPhone.shown).toMatchObject([{ request: { content: { title: '', body: 'Your bill is ready' } } }]);
  mockPhone.tap(mockPhone.shown[0]);
  expect(opened.mock.calls).toEqual([[bill]]);

  const next = startApp();
  mockPhone.tap(mockPhone.shown[0]);
  next.onNotificationTap('engagement', opened);
  expect(opened).toHaveBeenCalledTimes(1);
  next.onNotificationTap('push', opened);
  next.onNotificationTap('push', opened);
  expect(opened.mock.calls).toEqual([[bill], [bill]]);
});

test('nothing of a customer who has left is shown or opened', async () => {
  const app = startApp();
  await app.showNotification(billShown);
  mockPhone.tap(mockPhone.shown[0]);
  app.clearNotifications();
  expect(mockPhone.shown).toEqual([]);
  const opened = jest.fn();
  app.onNotificationTap('push', opened);
  expect(opened).not.toHaveBeenCalled();
});

test('what another app claims to be a tapped message opens nothing', () => {
  const app = startApp();
  const opened = jest.fn();
  app.onNotificationTap('push', opened);
  const data = { from: 'push', message: JSON.stringify(bill) };
  mockPhone.tap({ request: { identifier: '1', content: { data }, trigger: { type: 'push', channelId: 'messages' } } });
  expect(opened).not.toHaveBeenCalled();
});
