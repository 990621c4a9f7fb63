import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import { changeContactNumber } from '@/store/accounts/edit/contactNumber.requests';
import { openAccount } from '@/testing/openAccount';
import { holdTheClock } from '@/testing/time';

const NEW = '0111222333';

/** Gets as far as the question for the code. */
async function askForCode(account: string) {
  const opened = await openAccount('AccountEdit', account);
  const entry = currentEntry(opened.store.getState());
  if (!entry) throw new Error('The account is in the list');
  await screen.findByLabelText('CONTACT NUMBER');
  await act(async () => void opened.store.dispatch(changeContactNumber(entry, NEW)));
  return opened;
}

const type = async (code: string) => fireEvent.changeText(await screen.findByLabelText('Code'), code);
const phoneOf = ({ gateway }: Awaited<ReturnType<typeof askForCode>>, account: string) =>
  gateway.operator.accounts.find(({ number }) => number === account)?.phone;

test.each(['1000100001', '4000400001'])('the number of %s changes once its code is typed', async (account) => {
  const opened = await askForCode(account);
  await type('123');
  expect(opened.gateway.requestsTo(endpoints.verifyTacNumber)).toHaveLength(0);
  await type('0000');
  expect(await screen.findByText('Wrong TAC')).toBeTruthy();
  fireEvent.press(screen.getByText('Okay'));
  expect(phoneOf(opened, account)).not.toBe(NEW);

  // Pasted as it stands in the message.
  await type('ZV-1234');
  expect(await screen.findByText(/successfully change your contact number/)).toBeTruthy();
  expect(phoneOf(opened, account)).toBe(NEW);
  fireEvent.press(screen.getByText('Okay'));
  await waitFor(() => expect(screen.getByLabelText('CONTACT NUMBER').props.value).toBe(NEW));
});

test.each([
  ['gets no clear answer', endpoints.verifyTacNumber, { status: 200, body: { Status: { Type: 'OK' }, Response: {} } }],
  ['is cut off', endpoints.verifyTacNumber, { isCut: true }],
  ['comes too late for the change', endpoints.requestUpdateBillingContactNumber, { status: 500 }],
])('a check that %s ends in words, and the number stays', async (_, path, answer) => {
  const opened = await askForCode('1000100001');
  opened.gateway.plan(path, answer);
  await type('1234');
  fireEvent.press(await screen.findByText('Okay'));
  expect(opened.store.getState().app.activityModal.isVisible).toBe(false);
  expect(opened.store.getState().accounts.details.currentPhoneNo).toBe('0123456789');
});

test('a new code can be asked for after three minutes, and three times a day', async () => {
  holdTheClock();
  const { gateway, store } = await askForCode('1000100001');
  expect(await screen.findByText('Request new code in 180 seconds')).toBeTruthy();
  const first = store.getState().accounts.details.tacResult?.Id;

  for (const times of [2, 3, 4]) {
    await screen.findByText(/^Request new code in/);
    jest.setSystemTime(Date.now() + 180_000);
    fireEvent.press(await screen.findByText('Request new code'));
    await waitFor(() => expect(gateway.requestsTo(endpoints.requestTacNumber)).toHaveLength(times));
  }
  expect(store.getState().accounts.details.tacResult?.Id).not.toBe(first);
  expect(await screen.findByText(/exceeded the number of TAC request/)).toBeTruthy();
  fireEvent.press(screen.getByText('Okay'));
  await waitFor(() => expect(screen.queryByText('Verify your code')).toBeNull());
});

test('without a code there is nothing to verify', async () => {
  await openAccount('BillingProfileOtpVerifyCode', '1000100001');
  await waitFor(() => expect(screen.queryByLabelText('Back')).toBeNull());
});
