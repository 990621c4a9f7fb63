import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { openScreen } from '@/testing/openScreen';
import { here } from '@/testing/shown';

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('signs in as the account type that was chosen and confirmed', async () => {
  const { gateway, store } = await openScreen('Login');
  gateway.whoSignsIn = 'maju';

  fireEvent.press(await screen.findByText('BRING ME TO LOGIN'));
  expect(await screen.findByText('Please select account type')).toBeTruthy();
  expect(store.getState().app.login.isLoading).toBe(false);

  press('Business');
  await screen.findByText('Yes, Confirm');
  fireEvent.press(screen.getAllByLabelText('Close')[1] as ReactTestInstance);
  expect(store.getState().persist.profile.userType).toBe('personal');

  press('Business');
  fireEvent.press(await screen.findByText('Yes, Confirm'));
  press('BRING ME TO LOGIN');
  await waitFor(() => expect(here()).toBe('Home'));
  expect(store.getState().persist.profile).toMatchObject({ userType: 'business', idValue: '1234567-A' });
});

test('lets a customer without an ID go on, too, and a new one register without a choice', async () => {
  const { gateway, store } = await openScreen('Login');
  gateway.whoSignsIn = 'nora';
  fireEvent.press(await screen.findByText('REGISTER NOW'));
  await waitFor(() => expect(here()).toBe('Home'));
  expect(store.getState().persist.profile).toMatchObject({ nickname: 'Nora', idValue: null });
});
