/*
 * Tests the inbox through the rendered app, with messages from three sources: the back end's list,
 * pushes delivered to the phone, and campaigns. Most expectations count unread messages in the
 * store, starting from the four that openInbox waits for. The harder cases concern order and
 * failure, such as a list that arrives after a deletion, or a deletion that the back end refuses.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, RefreshControl } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import * as permission from '@/platform/permissions/notificationPermission';
import { deliver } from '@/platform/vendors/deliveries';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { logoutData } from '@/store/identity/profile.signOut';
import { unreadMessages } from '@/store/messages/inbox';
import { pushNotificationService } from '@/store/messages/pushNotificationService';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/time';

/**
 * Serves as a stored message in one test and as the payload of a delivered campaign in another.
 */
const quiz = { campaignId: 'quiz', text: { title: 'Quiz', message: 'Ten questions' }, receivedTime: '2026-01-01' };
const bill = /^Your bill is ready/;
/**
 * Uses queryByText, which returns null for a missing text where getByText would throw, so absence
 * can be asserted too.
 */
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

/** The inbox of a customer whose phone is registered: Aina finds four unread messages and two read ones. */
async function openInbox() {
  // Starts on Home, so that the push service has fetched the messages before the inbox opens.
  const { gateway, store } = await openScreen('Home', { signedInAs: 'aina' });
  const unread = () => unreadMessages(store.getState());
  await pushNotificationService.initialize();
  await waitFor(() => expect(unread()).toBe(4));
  await act(async () => navigate('Inbox'));
  await screen.findByText(bill);
  // The activity overlay has to be gone before a test begins to press things.
  await waitFor(() => expect(store.getState().app.activityModal.isVisible).toBe(false));
  return { gateway, store, unread };
}

/**
 * The body doubles as the id, so two pushes with different texts are two messages. Passing an id
 * already in the back end's list makes the push a double of that message.
 */
const push = (body: string, notificationId = body) =>
  deliver({ id: 1, kind: 'push', payload: { notificationId, title: 'Marketing', body } });

/** Deletes the message at the top, as a swipe uncovers it. */
const deleteFirst = () => fireEvent.press(screen.getAllByText('DELETE')[0] as never);

test('without a connection an empty inbox does not claim that there are no messages', async () => {
  // The connection is cut in prepare, before the screen makes its first request.
  await openScreen('Inbox', { signedInAs: 'aina', prepare: (gateway) => gateway.disconnect() });
  expect(await screen.findByText(/we've got you covered/)).toBeTruthy();
});

test('without the permission for notifications the page says how to give it', async () => {
  jest.spyOn(permission, 'areNotificationsEnabled').mockResolvedValueOnce(false);
  await openScreen('Inbox', { signedInAs: 'aina' });
  expect(await screen.findByText('Turn on notifications?')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Delete all' })).toBeNull();
});

test('who has to give an ID before they read deletes nothing unread', async () => {
  // An unread message is already stored, so a missing Delete all cannot be explained by an empty
  // list.
  const saved = { notificationMoe: { messages: [{ ...quiz, isRead: false }] } };
  await openScreen('Inbox', { signedInAs: 'nora', saved });
  expect(await screen.findByText(/not updated your ID number/)).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Delete all' })).toBeNull();
});

test('a message is read once it was opened, opens web pages alone, and can be deleted where it is read', async () => {
  const { unread } = await openInbox();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  fireEvent.press(screen.getByText(/badminton/));
  await waitFor(() => expect(unread()).toBe(3));

  fireEvent.press(await screen.findByText('www.example.com'));
  // The text shows the address without a scheme, yet what is opened carries https.
  expect(open).toHaveBeenCalledWith('https://www.example.com');
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(isShown(/badminton/)).toBe(false));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Inbox');
});

test('a push shows at once, and stays deleted although the back end lists it too', async () => {
  const { gateway, store, unread } = await openInbox();
  // Taken before any push arrives; the first entry is the bill, whose id the next push reuses.
  const { messages } = store.getState().notification.notificationOneSignal;
  act(() => {
    push('The bill, by push', messages[0]?.id);
    push('Wi-Fi in every room');
  });
  // The push replaces the bill's row instead of adding one, so four unread messages and two pushes
  // make five, not six.
  expect([isShown('The bill, by push'), isShown('Wi-Fi in every room'), isShown(bill)]).toEqual([true, true, false]);
  expect(unread()).toBe(5);
  // Removes the Wi-Fi message, which is on top; the bill's push is still there for the second
  // deletion.
  deleteFirst();
  await waitFor(() => expect(unread()).toBe(4));

  // This list was made before the message is deleted, and comes after it.
  const body = { status: { code: 200, type: 'OK' }, response: messages };
  // Holds back an answer that still lists the bill, so that it can be released after the bill is
  // deleted.
  const release = gateway.hold(endpoints.getAllNotificationFromOneSignal, { body });
  // Not awaited, as its answer is held until release.
  void pushNotificationService.initialize();
  await waitFor(() => expect(isShown('The bill, by push')).toBe(true));
  deleteFirst();
  await waitFor(() => expect(unread()).toBe(3));
  release();
  // Gives the late list time to be taken in; without this the check could pass before the bill had
  // a chance to come back.
  await settle();
  expect([isShown('The bill, by push'), isShown(bill)]).toEqual([false, false]);
});

test('what the back end does not delete stays, and the customer learns it', async () => {
  const { gateway, unread } = await openInbox();
  // Planned after the inbox has loaded, so the failure meets the deletion and not the opening.
  gateway.plan(endpoints.oneSignalNotificationUpdate, { status: 500 });
  deleteFirst();
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  expect(unread()).toBe(4);
});

test('what lies on this phone is read and deleted without a connection', async () => {
  const { gateway, store, unread } = await openInbox();
  // Cut after loading, so the back end's four unread messages are still in the list. Two pushes
  // make six, deleting the top one leaves five, and reading the other leaves four.
  gateway.disconnect();
  act(() => {
    push('First');
    push('Second');
  });
  deleteFirst();
  await waitFor(() => expect(unread()).toBe(5));
  fireEvent.press(screen.getByText('First'));
  await waitFor(() => expect(unread()).toBe(4));
  await act(async () => goBack());
  // Neither the deletion nor the reading of a push may have raised an error dialog.
  expect(store.getState().app.dialog.isVisible).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'Delete all' }));
  fireEvent.press(await screen.findByText('Yes'));
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  // Delete all is a partial success here: the pushes go, while the bill needs the back end and
  // stays, which explains the error.
  expect([isShown('First'), isShown('Second'), isShown(bill)]).toEqual([false, false, true]);
});

test('all messages go at once, a pull brings new ones, and none outlives the session', async () => {
  const { gateway, store, unread } = await openInbox();
  deliver({ id: 2, kind: 'engagement', payload: quiz });
  // Leaves the inbox and opens it again before the campaign is expected in the list.
  act(() => navigate('Home'));
  await act(async () => navigate('Inbox'));
  expect(await screen.findByText('Ten questions')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Delete all' }));
  fireEvent.press(await screen.findByText('Yes'));
  expect(await screen.findByText(/do not have any notifications/)).toBeTruthy();

  gateway.operator.messages.send('News', 'From the back end');
  // Calls the refresh handler directly in place of a pull gesture, on the last control in the
  // tree, since screens beneath may have their own.
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  expect(await screen.findByText('From the back end')).toBeTruthy();
  push('By push');
  // One message from the back end and one push; logging out must clear both.
  expect(unread()).toBe(2);
  store.dispatch(logoutData());
  expect(unread()).toBe(0);
});
