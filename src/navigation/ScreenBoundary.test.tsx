import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/routes/navigate';
import type { GreetingItem } from '@/services/types/home';
import { addNotification } from '@/store/messages/notification.requests';
import { openScreen } from '@/testing/openScreen';

jest.mock('@/screens/identity/profile/About', () => ({
  About() {
    throw new Error('no such version');
  },
}));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('a saved answer that breaks a screen goes with the next try and is loaded anew; messages and session stay', async () => {
  const greetingList = [{ type: 'COPYTEXT', category: {} }] as unknown as GreetingItem[];
  const { store } = await openScreen('Home', {
    signedInAs: 'aina',
    saved: { greetings: { requestDone: true, greetingList } },
  });
  store.dispatch(addNotification({ notificationId: 'only-here' }));
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('1,234.50')).toBeTruthy();
  expect(store.getState().persist.notification.messages).toHaveLength(1);
});

test('a screen that keeps failing has a way back', async () => {
  await openScreen('Home');
  await act(async () => navigate('About'));
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});
