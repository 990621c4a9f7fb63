import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { setInternetStatus } from '@/store/core/network';
import { press } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { dialog, reach } from '@/testing/shown';
import { settle } from '@/testing/time';

const NUMBER = 'ACCOUNT NUMBER';
const NICKNAME = 'ACCOUNT NICKNAME';
const next = () => screen.getByRole('button', { name: 'NEXT' });

async function choose(relationship: string) {
  fireEvent.press(screen.getByRole('combobox', { name: 'RELATIONSHIP' }));
  fireEvent.press(await screen.findByRole('radio', { name: relationship }));
}

/** Opens the form with a number in it, and fills in the rest. */
async function fillIn(nonOwnerAccountNo: string) {
  const opened = await openScreen('AccountAdd', { signedInAs: 'aina', params: { nonOwnerAccountNo } });
  await opened.store.dispatch(getAccountMainV3v3());
  fireEvent.changeText(await screen.findByLabelText(NICKNAME), 'Aunt');
  await choose('Relative');
  return opened;
}

/** Goes on to the account that was found, and confirms it. */
async function submit() {
  fireEvent.press(next());
  fireEvent.press(await screen.findByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'SUBMIT' }));
}

test('the form goes on when it is whole', async () => {
  await openScreen('AccountAdd', { signedInAs: 'aina' });
  fireEvent.changeText(await screen.findByLabelText(NUMBER), '10001000');
  fireEvent.changeText(screen.getByLabelText(NICKNAME), '   ');
  expect(screen.getByText('Invalid format. Please check your account number')).toBeTruthy();
  expect(screen.getByText('Max 25 Characters')).toBeTruthy();
  await choose('Child');
  expect(next()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText(NUMBER), '100010001');
  expect(next()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText(NICKNAME), 'Mum');
  expect(next()).toBeEnabled();
  fireEvent.changeText(screen.getByLabelText(NICKNAME), '');
  expect(screen.getByText('Please fill up this field')).toBeTruthy();
});

test.each(['AccountVerify', 'AccountSuccess'] as const)(
  '%s tells of no account that nobody has named',
  async (route) => {
    await openScreen(route, { signedInAs: 'aina' });
    expect(await screen.findByText("It's quiet here...")).toBeTruthy();
  },
);

test('an account of somebody else is found, confirmed and in the list', async () => {
  const { store } = await fillIn('1000100012');
  await submit();
  fireEvent.press(await screen.findByText('View Account'));
  const added = () =>
    store.getState().persist.cacheState.accounts.list_of_accounts.find(({ AccountLabel }) => AccountLabel === 'Aunt');
  await waitFor(() => expect(added()).toMatchObject({ AccountNumber: '1000100012', isNonOwnerAccount: true }));
});

test.each([
  ['1000100013', "Something went wrong.\nLet's give it another shot.", 1, 'Account'],
  ['1000100014', 'You have reached maximum accounts in your profile.', 1, 'AccountVerify'],
  ['1000100011', /^This account had been added earlier/, 0, 'AccountVerify'],
])('%s can not be linked, and the customer hears why', async (account, words, requests, next) => {
  const { gateway } = await fillIn(account);
  await submit();
  expect(await screen.findByText(words)).toBeTruthy();
  expect(gateway.requestsTo(endpoints.requestNonOwnerAccount)).toHaveLength(requests);
  await press(dialog().buttonTitle);
  await reach(next);
});

test.each([
  ['an unknown number', undefined],
  ['a lost connection', { isCut: true }],
  [
    'an answer that names no account',
    { status: 200, body: { Status: { Type: 'OK' }, Response: { Verification: true } } },
  ],
])('after %s the form is still filled in', async (_, answer) => {
  const { gateway, store } = await fillIn('9999999999');
  if (answer) gateway.plan(endpoints.getNonOwnerAccountManageVerification, answer);
  fireEvent.press(next());
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(screen.getByLabelText(NICKNAME).props.value).toBe('Aunt');
  expect(next()).toBeEnabled();
  expect(store.getState().accounts.nonOwnerAccount.error).toBe(false);
});

test('who goes back while the account is looked for is left in peace', async () => {
  const { gateway, store } = await fillIn('1000100012');
  const release = gateway.hold(endpoints.getNonOwnerAccountManageVerification);
  fireEvent.press(next());
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  release();
  await settle();
  expect(store.getState().accounts.nonOwnerAccount.nonOwnerAccountVerification).not.toEqual({});
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test('a link that fails is tried again, without looking for the account once more', async () => {
  const { gateway } = await fillIn('1000100012');
  gateway.plan(endpoints.requestNonOwnerAccount, { status: 500 });
  await submit();
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('Your account has been added')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getNonOwnerAccountManageVerification)).toHaveLength(1);
});

test('who goes back while the account is linked hears when that fails', async () => {
  const { gateway } = await fillIn('1000100012');
  const release = gateway.hold(endpoints.requestNonOwnerAccount, { status: 500 });
  await submit();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await reach('AccountAdd');
  release();
  expect(await screen.findByText('Unable to proceed')).toBeTruthy();
});

test('nothing is asked without a connection', async () => {
  const { gateway, store } = await fillIn('1000100012');
  store.dispatch(setInternetStatus(false));
  fireEvent.press(next());
  expect(await screen.findByText('No internet Connection')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getNonOwnerAccountManageVerification)).toHaveLength(0);
});

test.each([
  ['somebody without an ID', 'nora', 'UPDATE MY ID'],
  ['a guest', undefined, 'Login now to manage your accounts.'],
])('%s is told what comes first', async (_, signedInAs, text) => {
  await openScreen('AccountAdd', { signedInAs });
  expect(await screen.findByText(text)).toBeTruthy();
});
