import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { openScreen } from '@/testing/openScreen';

const route = () => navigationRef.getCurrentRoute()?.name;

test('goes on to the next screen after a sign-in, and lets the way back pass', async () => {
  const { gateway, store } = await openScreen('GetStarted', { params: { nextScreen: 'ClaimRebate' } });
  fireEvent.press(await screen.findByText('LOGIN'));
  await waitFor(() => expect(store.getState().app.login.isLoading).toBe(false));
  expect(route()).toBe('GetStarted');

  gateway.whoSignsIn = 'aina';
  fireEvent.press(screen.getByText('LOGIN'));
  await waitFor(() => expect(route()).toBe('ClaimRebate'));
  await act(async () => goBack());
  await waitFor(() => expect(route()).toBe('Home'));

  await act(async () => navigate('GetStarted', { nextScreen: 'SpecialOffer' }));
  await waitFor(() => expect(route()).toBe('SpecialOffer'));
});
