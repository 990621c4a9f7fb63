import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, navigationRef } from '@/routes/navigate';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { getAccountMainV3Success } from '@/store/accounts/details';
import { getAccountMainV3, getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { setInternetStatus } from '@/store/core/network';
import { store } from '@/store/store';
import { press } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { payAtGateway, pressBackKey } from '@/testing/payment';
import { NO_AMOUNT_YET } from '@/utils/price';

const HOUSE = '1000100001';
const TERMINATED = '1000100003';
const IN_CREDIT = '2000200001';
const AUTOPAY = '4000400001';
const LINKED = '1000100011';
const LINKED_PHONE = '4000400011';

const deliver = (accounts: AccountListEntry[]) =>
  act(async () => void store.dispatch(getAccountMainV3Success({ accounts, state: 'COMPLETE', isLoading: false })));

/** Loads the customer's accounts, and gives a way to pick from them. */
async function signIn(signedInAs = 'aina') {
  const { gateway } = await openScreen('About', { signedInAs });
  await act(async () => void (await store.dispatch(getAccountMainV3v3())));
  const all = store.getState().persist.cacheState.accounts.list_of_accounts;
  const pick = (...numbers: string[]) =>
    numbers.flatMap((number) => all.filter(({ AccountNumber }) => AccountNumber === number));
  return { gateway, pick };
}

const openPay = () => act(async () => navigate('PayScreen'));

async function openWith(numbers: string[], signedInAs?: string) {
  const { gateway, pick } = await signIn(signedInAs);
  await deliver(pick(...numbers));
  await openPay();
  return { gateway, pick };
}

const box = (number: string) => screen.getByLabelText(new RegExp(`^Amount for .*${number}`));
const toggle = (number: string) => fireEvent.press(screen.getByRole('radio', { name: new RegExp(number) }));
const payButton = () => screen.queryByRole('button', { name: /^Pay( RM .*)?$/ });

async function sentTo(gateway: Network, path = endpoints.requestOwnerCreatedetailsVemu as string) {
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentGatewayVemuScreen'));
  expect(gateway.operator.payments.all).toHaveLength(1);
  return gateway.requestsTo(path)[0]?.body;
}

const line = (billingAccountNo: string, amount: string, billNo: unknown = '') => ({ billingAccountNo, amount, billNo });

test.each<[string, listed: string[], toggled: string[], keyof typeof endpoints, object]>([
  [
    'an own account',
    [HOUSE, LINKED],
    [],
    'requestOwnerCreatedetailsVemu',
    { billings: [line(HOUSE, '1234.50', expect.stringMatching(/./))] },
  ],
  [
    'a linked account',
    [HOUSE, LINKED],
    [HOUSE, LINKED],
    'requestNonOwnerCreatedetailsVemu',
    { billings: [line(LINKED, '159.00')], payerEmail: 'aina@example.com' },
  ],
  [
    "an owner's linked accounts, in the order of the list",
    [HOUSE, LINKED, LINKED_PHONE],
    [LINKED_PHONE, LINKED, HOUSE],
    'requestOwnerCreatedetailsVemu',
    { billings: [line(LINKED, '159.00', expect.any(String)), line(LINKED_PHONE, '45.00', expect.any(String))] },
  ],
  [
    'a list of linked accounts, one of them twice',
    [LINKED, LINKED_PHONE, LINKED],
    [LINKED_PHONE],
    'requestNonOwnerCreatedetailsVemu',
    { billings: [line(LINKED, '159.00'), line(LINKED_PHONE, '45.00')], payerEmail: 'aina@example.com' },
  ],
])('pays %s', async (_, listed, toggled, key, body) => {
  const { gateway } = await openWith(listed);
  for (const number of toggled) toggle(number);
  await press(/^Pay RM/);
  expect(await sentTo(gateway, endpoints[key])).toMatchObject(body);
});

test('amounts and choices stay with their accounts while the list arrives and changes', async () => {
  const { gateway, pick } = await signIn();
  const latestDueUnbilledUsage = { OutstandingAmount: NO_AMOUNT_YET };
  await deliver([]);
  await openPay();
  await deliver(pick(HOUSE, LINKED).map((entry) => ({ ...entry, latestBilling: {}, latestDueUnbilledUsage })));
  expect(box(HOUSE)).toHaveDisplayValue('0.00');
  toggle(LINKED);
  fireEvent.changeText(box(LINKED), '12.345');

  await deliver(pick(LINKED_PHONE, LINKED, HOUSE));
  await press('Pay RM 1,357.95');
  expect((await sentTo(gateway)).billings).toMatchObject([
    { billingAccountNo: LINKED, amount: '123.45' },
    { billingAccountNo: HOUSE, amount: '1234.50' },
  ]);
});

test('an amount that nobody typed follows the list; a typed one stays', async () => {
  const { pick } = await openWith([HOUSE, LINKED]);
  toggle(LINKED);
  fireEvent.changeText(box(LINKED), '7.00');
  const due = (OutstandingAmount: string) =>
    deliver(pick(HOUSE, LINKED).map((entry) => ({ ...entry, latestDueUnbilledUsage: { OutstandingAmount } })));
  await due('120.00');
  expect(payButton()).toHaveTextContent('Pay RM 127.00');
  await due('0.00');
  expect(box(HOUSE)).toHaveDisplayValue('0.00');
  expect(payButton()).toBeDisabled();
});

test('a link that leads from the receipt back to the screen finds what is due now', async () => {
  const { gateway } = await openWith([HOUSE]);
  fireEvent.changeText(box(HOUSE), '1000.00');
  await press('Pay RM 1,000.00');
  await payAtGateway(gateway);
  await screen.findByText('Make another payment');
  await openPay();
  expect(await screen.findByText('Pay RM 234.50')).toBeTruthy();
});

test('less than a ringgit is paid only as it is due, and counts in the total', async () => {
  await openWith(['1000100021', '2000200021'], 'maju');
  toggle('2000200021');
  expect(payButton()).toHaveTextContent('Pay RM 299.50');
  expect(payButton()).toBeEnabled();

  fireEvent.changeText(box('2000200021'), '5.00');
  fireEvent.changeText(box('1000100021'), '0.99');
  expect(screen.getAllByText('Minimum amount is RM 1.00')).toHaveLength(2);
  expect(payButton()).toBeDisabled();

  toggle('2000200021');
  toggle('1000100021');
  expect(screen.queryByText('Minimum amount is RM 1.00')).toBeNull();
  expect(payButton()).toBeDisabled();
});

test.each([
  [TERMINATED, 'Yes, Proceed'],
  [AUTOPAY, 'YES, PROCEED'],
])('%s is paid only after a question, and with a connection', async (number, yes) => {
  const { gateway } = await openWith([number]);
  fireEvent.changeText(box(number), '7.00');
  await press('Pay RM 7.00');
  await act(async () => void store.dispatch(setInternetStatus(false)));
  await press(yes);
  await press('Okay');
  expect(gateway.requestsTo(endpoints.requestOwnerCreatedetailsVemu)).toEqual([]);

  await act(async () => void store.dispatch(setInternetStatus(true)));
  await press('Pay RM 7.00');
  await press(yes);
  expect((await sentTo(gateway)).billings).toMatchObject([{ billingAccountNo: number, amount: '7.00' }]);
});

test.each([
  [HOUSE, 'RM 1,234.50', /^Pay before \d\d \w{3}, \d{4}$/, 'RM 24.90'],
  [IN_CREDIT, 'RM -12.50', 'Paid extra', 'RM 24.90'],
  [TERMINATED, 'RM 0.00', 'All clear', 'RM 0.00'],
])('the bill amount of %s is %s, whatever has been typed', async (number, payable, note, unbilled) => {
  await openWith([number]);
  fireEvent.changeText(box(number), '7.00');
  await press('view bill amount');
  await pressBackKey();
  const sheet = within(screen.getByLabelText('Payable Amount'));
  expect(sheet.getAllByText(/^RM /).map(({ children }) => children.join(''))).toEqual([payable, unbilled]);
  expect(sheet.getByText(note)).toBeTruthy();
  await press('OK');
  expect(screen.queryByText('Unbilled Amount')).toBeNull();
});

test('a reload that fails keeps the cards, and hides "Pay" until the screen is opened again', async () => {
  const { gateway } = await openWith([HOUSE]);
  gateway.disconnect();
  await act(async () => void (await getAccountMainV3()));
  expect(box(HOUSE)).toBeTruthy();
  expect(payButton()).toBeNull();

  await pressBackKey();
  await openPay();
  expect(payButton()).toBeEnabled();
});

test('a list that never came can be asked for again, and then paid', async () => {
  const { gateway } = await openWith([]);
  gateway.disconnect();
  await act(async () => void (await getAccountMainV3()));
  gateway.connect();
  await press('TRY AGAIN');
  expect(await screen.findByText('Pay RM 1,234.50')).toBeTruthy();
});
