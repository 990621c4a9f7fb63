import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, navigationRef } from '@/routes/navigate';
import { getBillingDetailsStarted, getBillingDetailsSuccess } from '@/store/accounts/accountDetails';
import { store } from '@/store/store';
import { press } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';
import { comeToRest } from '@/testing/openScreen';

async function openSheet(number: string) {
  const opened = await openAccount('AccountSummary', number);
  await screen.findByText('Transaction History');
  fireEvent.press(screen.getByText('Pay Bill'));
  return opened;
}

const box = () => screen.getByLabelText('Amount');
const billFor = (OutstandingAmount: string) =>
  act(async () => {
    const LatestDueUnbilledUsage = { OutstandingAmount, UnbilledAmount: '3.00' };
    store.dispatch(getBillingDetailsSuccess({ LatestDueUnbilledUsage }));
  });
const pay = () => fireEvent.press(screen.getByText('Pay'));
const atGateway = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentGatewayVemuScreen'));

test.each<[string, keyof typeof endpoints, amount: string, billNo: unknown]>([
  ['1000100001', 'requestOwnerCreatedetailsVemu', '1234.50', expect.stringMatching(/./)],
  ['3000300001', 'requestOwnerCreatedetailsVemu', '79.00', expect.stringMatching(/./)],
  ['4000400001', 'requestOwnerCreatedetailsVemu', '138.00', expect.stringMatching(/./)],
  ['4000400011', 'requestNonOwnerCreatedetailsVemu', '45.00', ''],
])('"Pay" at once pays what %s owes', async (billingAccountNo, key, amount, billNo) => {
  const { gateway } = await openSheet(billingAccountNo);
  pay();
  await atGateway();
  expect(gateway.requestsTo(endpoints[key])).toMatchObject([
    { body: { billings: [{ billingAccountNo, amount, billNo }] } },
  ]);
});

test('what is no amount pays nothing, and a terminated account is paid only after a question', async () => {
  const { gateway } = await openSheet('1000100003');
  const messages = {
    'Please fill up this field': [''],
    'Amount must be a number': ['ten', '1e3', '0x10', '1,000', ' 5', '1.2.3'],
    'Minimum amount is RM 1.00': ['0.99', '-12.50'],
  };
  for (const [message, texts] of Object.entries(messages)) {
    for (const text of texts) {
      fireEvent.changeText(box(), text);
      pay();
      expect(screen.getByText(message)).toBeTruthy();
    }
  }

  fireEvent.changeText(box(), '1');
  pay();
  const yes = await screen.findByText('Yes, Proceed');
  expect(gateway.requestsTo(endpoints.requestOwnerCreatedetailsVemu)).toEqual([]);
  fireEvent.press(yes);
  await atGateway();
  expect(gateway.operator.payments.all).toMatchObject([{ lines: [{ cents: 1_00 }] }]);
});

test('only another outstanding amount replaces what has been typed', async () => {
  await openSheet('1000100001');
  const billings = store.getState().accounts.accountDetails.list_of_billings;
  fireEvent.changeText(box(), '50');
  await act(async () => void store.dispatch(getBillingDetailsStarted()));
  await act(async () => void store.dispatch(getBillingDetailsSuccess(billings)));
  expect(box()).toHaveDisplayValue('50');

  await billFor('2,000.10');
  expect(box()).toHaveDisplayValue('2000.10');
});

test.each([
  ['fills the untouched box', [], '1234.50'],
  ['leaves what was typed before', ['50'], '50'],
  ['leaves a box that was emptied before', ['50', ''], ''],
])('the first amount to arrive %s, and only another replaces that', async (_, typed, shown) => {
  const { gateway } = await openAccount('About', '1000100001');
  await comeToRest(gateway);
  const release = gateway.hold(endpoints.getBillings);
  await act(async () => navigate('AccountSummary'));
  await press('Pay Bill');
  expect(box()).toHaveDisplayValue('');
  for (const text of typed) fireEvent.changeText(box(), text);
  release();
  await screen.findByText('Transaction History');
  expect(box()).toHaveDisplayValue(shown);
  await billFor('1,234.50');
  expect(box()).toHaveDisplayValue(shown);
  await billFor('2,000.10');
  expect(box()).toHaveDisplayValue('2000.10');
});
