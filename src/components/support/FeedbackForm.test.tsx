/*
 * Drives the feedback card on the success page, from a face to its sheet and on to the address
 * that is opened. Each test starts with `openCard`, which puts a spy in place of
 * `Linking.openURL`, so the address can be read and no other app is started.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { mobileServices } from '@/platform/vendors/mobileServices';
import { goBack, navigate } from '@/routes/navigate';
import type { VerifiedAccount } from '@/services/types/accountChanges';
import { verifySuccess } from '@/store/accounts/edit/nonOwnerAccount';
import { openScreen } from '@/testing/openScreen';

/**
 * The awaited `act` lets promises that a press sets off settle before the next step; the choice of
 * a store depends on one.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

async function openCard() {
  const { store } = await openScreen('About', { signedInAs: 'aina' });
  await act(async () => {
    // The page is reached by filling the store directly, without the steps of the form.
    store.dispatch(verifySuccess({ AccountNumber: '1000100012' } as VerifiedAccount));
    navigate('AccountSuccess');
  });
  // If `openURL` is a mock already, `mockClear` drops its earlier calls, so a test sees only its
  // own.
  return jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['Huawei', async () => true, 'appmarket://details?id=C0000002'],
  ['Google', async () => false, 'market://details?id=zo.ravivez&hl=en'],
  ['no answer', () => Promise.reject(new Error('No answer')), 'market://details?id=zo.ravivez&hl=en'],
])('the happy face leads to the store of the phone: %s', async (_, hasHuawei, address) => {
  // Has to be in place before "RATE APP" is pressed, since that handler asks for the services.
  const opened = await openCard();
  jest.spyOn(mobileServices, 'hasHuawei').mockImplementation(hasHuawei);
  await press('Happy');
  await press('RATE APP');
  // Comparing the whole list of calls also proves that just one address was opened.
  expect(opened.mock.calls).toEqual([[address]]);
  expect(screen.getByText('Rating and reviews')).toBeTruthy();
});

test('the sad face leads to a prepared mail, and its sheet stays until it is closed', async () => {
  const opened = await openCard();
  await press('Sad');
  await press('SUBMIT FEEDBACK');
  expect(opened.mock.calls).toEqual([[expect.stringMatching(/^mailto:help@example\.com\?subject=.+Message:$/)]]);
  await press('Close');
  expect(screen.queryByText('Having troubles?')).toBeNull();
});

test('who comes back to the page finds the card again, and no sheet', async () => {
  await openCard();
  // Leaving runs the cleanup of the focus effect, and coming back runs the effect again.
  const leaveAndReturn = async () => {
    await act(async () => navigate('Inbox'));
    await act(async () => goBack());
  };
  await press('Dismiss');
  expect(screen.queryByText('Enjoying the app?')).toBeNull();
  await leaveAndReturn();
  await press('Happy');
  await leaveAndReturn();
  expect(screen.getByText('Enjoying the app?')).toBeTruthy();
  expect(screen.queryByText('Rating and reviews')).toBeNull();
});
