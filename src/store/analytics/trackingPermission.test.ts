import { act, waitFor } from '@testing-library/react-native';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import { told } from '@/platform/vendors/outsideServices';
import { navigate } from '@/routes/navigate';
import { loginAction } from '@/store/identity/profile.signIn';
import { openScreen } from '@/testing/openScreen';

jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: jest.fn() }));

const isIos = Platform.OS === 'ios';

test.each([
  ['refuses', async () => ({ granted: false }), !isIos],
  ['allows it', async () => ({ granted: true }), true],
  ['has not answered yet', () => new Promise(() => undefined), !isIos],
])('only iOS asks before it tracks: the customer %s', async (_, answer, isTracked) => {
  const ask = (requestTrackingPermissionsAsync as jest.Mock).mockReset().mockImplementation(answer);
  told.length = 0;
  const { store, gateway } = await openScreen('Home');
  gateway.whoSignsIn = 'aina';
  store.dispatch(loginAction('', 'personal'));
  await waitFor(() => expect(store.getState().persist.profile.isValidated).toBe(true));
  await act(async () => navigate('About'));

  expect(ask).toHaveBeenCalledTimes(isIos ? 1 : 0);
  // The bare id is always set. It names the events, if any follow.
  const tracked = told.filter(({ call }) => call !== 'setUserId');
  expect(/aina|About/i.test(JSON.stringify(tracked))).toBe(isTracked);
});
