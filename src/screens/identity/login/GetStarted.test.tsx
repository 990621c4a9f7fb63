import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, navigate } from '@/routes/navigate';
import { loginAction } from '@/store/identity/profile.signIn';
import { press, pressLabel } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { here, reach, shownDialog } from '@/testing/shown';

test('goes on to the next screen after a sign-in, and lets the way back pass', async () => {
  const { gateway, store } = await openScreen('GetStarted', { params: { nextScreen: 'ClaimRebate' } });
  fireEvent.press(await screen.findByText('LOGIN'));
  await waitFor(() => expect(store.getState().app.login.isLoading).toBe(false));
  expect(here()).toBe('GetStarted');

  gateway.whoSignsIn = 'aina';
  fireEvent.press(screen.getByText('LOGIN'));
  await waitFor(() => expect(here()).toBe('ClaimRebate'));
  await act(async () => goBack());
  await waitFor(() => expect(here()).toBe('Home'));

  await act(async () => navigate('GetStarted', { nextScreen: 'SpecialOffer' }));
  await waitFor(() => expect(here()).toBe('SpecialOffer'));
});

test('the home icon asks once', async () => {
  await openScreen('GetStarted');
  await pressLabel('Home');
  await press('Back To Home');
  await reach('Home');
  expect(shownDialog()).toBeUndefined();
});

test('goes on after a sign-in that was running when it opened', async () => {
  const { gateway, store } = await openScreen('Home');
  gateway.whoSignsIn = 'aina';
  act(() => {
    store.dispatch(loginAction('', 'personal'));
    navigate('GetStarted', { nextScreen: 'About' });
  });
  await waitFor(() => expect(here()).toBe('About'));
});
