import type { ServerMessage } from '@/services/api/notificationApi';
import { mergeInbox } from '@/store/messages/inbox';
import type { CachedPushMessage } from '@/store/messages/notification';

const pushed = (notificationId: string, dateTime: string): CachedPushMessage => ({
  ...{ notificationId, dateTime, title: 'Billing', body: 'Pushed', isRead: true },
  additionalData: { category: 'MESH' },
});
const listed = (id: string, createdAt: string): ServerMessage => ({
  ...{ id, createdAt, title: '', details: 'Listed', read: false },
});
const campaign = (campaignId: string, receivedTime: string) => ({
  ...{ campaignId, receivedTime, isRead: false },
  text: { title: 'Quiz', message: 'Ten questions' },
});

test('the inbox lists each message once, newest first, and knows what it promotes', () => {
  const inbox = mergeInbox(
    [pushed('a', '01 Dec, 2026, 12:05 PM'), pushed('a', '01 Dec, 2026, 12:05 PM')],
    [
      listed('unreadable', 'yesterday'),
      listed('a', '01 Dec, 2026, 12:04 PM'),
      listed('b', '30 Nov, 2026, 11:00 PM'),
      listed('iso', '2026-12-01T12:04:00'),
      listed('c', '01 Dec, 2026, 09:00 AM'),
    ],
    [campaign('c', '2026-12-05T10:00:00'), campaign('d', '2026-12-01T12:06:30')],
  );
  expect(inbox.map(({ campaignId }) => campaignId)).toEqual(['d', 'a', 'iso', 'c', 'b', 'unreadable']);
  expect(inbox[0]).toMatchObject({ title: 'Quiz', body: 'Ten questions', dateTime: '01 Dec, 2026, 12:06 PM' });
  expect(inbox[1]).toMatchObject({ pushFrom: 'onesignalcached', isRead: true, additionalData: { category: 'MESH' } });
  expect(inbox[3]).toMatchObject({ pushFrom: 'onesignal', body: 'Listed' });
});

test('a message that an early version saved without its text is one without words', () => {
  const saved = { campaignId: 'old', isRead: false } as ReturnType<typeof campaign>;
  expect(mergeInbox([], [], [saved])).toMatchObject([{ campaignId: 'old', title: '', body: '', isRead: false }]);
});
