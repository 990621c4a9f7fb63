import { waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { onNotificationTap, showNotification } from '@/platform/showNotification';
import { deliver } from '@/platform/vendors/deliveries';
import type { PushMessage } from '@/platform/vendors/messageTypes';
import { navigate } from '@/routes/navigate';
import { androidServicesSet } from '@/store/core/deviceInfo';
import { inboxMessages, unreadMessages } from '@/store/messages/inbox';
import { readNotification } from '@/store/messages/notificationOneSignal.requests';
import { pushNotificationService } from '@/store/messages/pushNotificationService';
import { freshStore } from '@/testing/openScreen';

jest.mock('@/routes/navigate', () => ({ ...jest.requireActual('@/routes/navigate'), navigate: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const push = (notificationId: string, more: Partial<PushMessage> = {}) =>
  deliver({ id: 1, kind: 'push', payload: { notificationId, title: 'Billing', body: notificationId, ...more } });

/** The customer taps a message that the phone shows. */
async function tap(body: string): Promise<void> {
  const shown = () => jest.mocked(showNotification).mock.calls.find(([notification]) => notification.body === body);
  await waitFor(() => expect(shown()).toBeTruthy());
  const [, open] = jest.mocked(onNotificationTap).mock.lastCall ?? [];
  open?.(shown()?.[0].message as never);
}

async function start(options?: Parameters<typeof freshStore>[0]) {
  const { store, gateway } = freshStore(options);
  await pushNotificationService.initialize();
  return {
    store,
    listed: () => inboxMessages(store.getState()).map(({ body }) => body),
    optIns: () => gateway.requestsTo(endpoints.requestNotification).length,
    listsLoaded: (count: number) =>
      waitFor(() => expect(gateway.requestsTo(endpoints.getAllNotificationFromOneSignal)).toHaveLength(count)),
  };
}

test('the phone of a customer is registered once, and then the badges know what waits', async () => {
  const { store, optIns, listsLoaded } = await start({ signedInAs: 'aina' });
  await waitFor(() => expect(unreadMessages(store.getState())).toBe(4));
  await pushNotificationService.initialize();
  await listsLoaded(2);
  expect(optIns()).toBe(1);
});

test('a registration that failed is tried again at the next start; a guest has none', async () => {
  const { store, optIns, listsLoaded } = await start({
    signedInAs: 'aina',
    prepare: (gateway) => gateway.plan(endpoints.requestNotification, { status: 500 }),
  });
  await listsLoaded(1);
  expect(store.getState().persist.notification.optin).toBe(false);
  await pushNotificationService.initialize();
  await waitFor(() => expect(store.getState().persist.notification.optin).toBe(true));
  expect(optIns()).toBe(2);

  const guest = await start();
  push('for anybody');
  await tap('for anybody');
  expect(guest.listed()).toEqual(['for anybody']);
  expect(guest.optIns()).toBe(0);
});

test('messages that come at once are all kept, malformed ones too; a tap leads to the inbox and adds nothing', async () => {
  const { store, listed } = await start();
  const sent = new Date(2026, 4, 1, 9, 30).getTime();
  push('a', { rawPayload: JSON.stringify({ 'google.sent_time': sent }) });
  push('b', { rawPayload: '{"google.sent_time"' });
  push('c', { title: null, rawPayload: '{"google.sent_time": "soon"}' });
  push('d', { title: { en: 'Billing' }, body: ['d'] } as unknown as PushMessage);
  await tap('b');
  expect(listed()).toEqual(['', 'c', 'b', 'a']);
  expect(store.getState().persist.notification.messages[0]?.title).toBe('');
  expect(store.getState().persist.notification.messages[3]?.dateTime).toBe('01 May, 2026, 09:30 AM');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Inbox'));
});

test('on a Huawei phone the text comes with the campaign data', async () => {
  const { store, listed } = await start();
  store.dispatch(androidServicesSet({ isHMS: true, isGMS: false }));
  push('shown, but not kept');
  await tap('shown, but not kept');
  push('raw', { additionalData: { title: 'Billing', body: 'Your+bill+is+ready' } });
  await tap('raw');
  expect(listed()).toEqual(['Your bill is ready']);
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
});

test('an update that the back end answers with anything but 201 is not done, and nothing is said of it', async () => {
  const { store, gateway } = freshStore({ signedInAs: 'aina' });
  gateway.plan(endpoints.oneSignalNotificationUpdate, { body: { status: { code: 200, type: 'OK' } } });
  const deleteAll = () => store.dispatch(readNotification({ action: 'deleteAll', playerId: 'p' }));
  expect([await deleteAll(), await deleteAll()]).toEqual([false, true]);
  expect(store.getState().app.dialog.isVisible).toBe(false);
});
