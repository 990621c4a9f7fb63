import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { getAccountSummary } from '@/store/accounts/accountDetails.requests';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';

const NO_HISTORY = "You don't have any transaction history for this account yet";
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const pdf = (name: string) => `https://www.example.com/${name}.pdf`;

const history = {
  BillingHistory: [
    { BillDate: '2024-02-01', TotalDue: '1,250.00', URL: pdf('february') },
    { BillDate: '2024-03-01', TotalDue: 80, URL: 'javascript:http' },
  ],
  PaymentHistory: [
    {
      TransactionDatetime: '2024-03-01 10:00:00',
      PaymentAmount: '1,200.5',
      ReceiptNumber: 'R7',
      AccountNo: '1000100001',
      PaymentMode: '',
      URL: pdf('payment'),
    },
  ],
  PurchaseHistory: {
    SubscriberAndPurchaseDetails: [
      { PurchaseDate: '2024-01-05 08:00:00', TotalAmount: '38.00', URL: null },
      {
        PurchaseDate: '2024-02-28 09:00:00',
        TotalAmount: '10.00',
        OriginalChargeAmount: '12.00',
        DiscountAmount: '2.00',
        ProductName: '10GB',
        MSISDN: '0123456789',
      },
    ],
  },
};

async function openHistory(Response: object, account = '1000100001') {
  const body = { Status: { Code: 200, Type: 'OK' }, Response };
  const fresh = await openAccount('AccountSummary', account, {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getBillings, { body, times: 99 }),
  });
  fireEvent.press(await screen.findByText('View All Transactions'));
  await screen.findByText('All Transaction');
  open.mockClear();
  return fresh;
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ children }) => children.join(''));
const lines = () => texts(/^(BILLING|PAYMENT|PURCHASE|RM .*|View .*|PDF In Progress)$/).join(', ');

test('all transactions go by day, those of a kind as the back end lists them', async () => {
  await openHistory(history);
  expect(lines()).toBe(
    'BILLING, RM 80.00, PDF In Progress, PAYMENT, RM 1,200.50, View Receipt, PURCHASE, RM 10.00, ' +
      'BILLING, RM 1,250.00, View PDF, PURCHASE, RM 38.00',
  );
  await press('Billing');
  expect(lines()).toBe('BILLING, RM 1,250.00, View PDF, BILLING, RM 80.00, PDF In Progress');
  await press('Purchase');
  expect(lines()).toBe('PURCHASE, RM 38.00, PURCHASE, RM 10.00');
});

test('a tap on a row opens what its list has for it', async () => {
  const { store } = await openHistory(history);
  const opened = () => open.mock.calls.map(([address]) => address);
  await press('RM 10.00');
  await press('Payment');
  await press('RM 1,200.50');
  await press('Purchase');
  await press('RM 38.00');
  expect(store.getState().app.dialog.isVisible).toBe(false);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Transactions');

  await press('All Transaction');
  for (const amount of ['RM 80.00', 'RM 1,250.00', 'RM 1,200.50']) await press(amount);
  await waitFor(() => expect(opened()).toEqual([pdf('february'), pdf('payment')]));

  await press('Purchase');
  await press('RM 10.00');
  for (const text of ['Purchased!', '28 Feb, 2024', '0123456789', 'RM 12.00', '- RM 2.00']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
});

test('a linked account has receipts, and no documents', async () => {
  await openHistory(history, '1000100011');
  expect(texts(/PDF/)).toEqual([]);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await press('View Receipt');
  for (const text of ['R7', 'RM 1,200.50', '1000100001', '01 Mar, 2024', 'NA']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
});

test.each([
  [{}, true],
  [{ BillingHistory: history.BillingHistory }, false],
])('only an account without any transaction says so', async (record, saysSo) => {
  await openHistory(record);
  await press('Payment');
  expect(Boolean(screen.queryByText(NO_HISTORY))).toBe(saysSo);
});

test('a history that did not load is no empty one, and loads again', async () => {
  const { gateway, store } = await openAccount('Transactions', '1000100001');
  gateway.plan(endpoints.getBillings, { status: 500 });
  await act(() => store.dispatch(getAccountSummary(store.getState().accounts.details.current_account)));
  expect(screen.queryByText(NO_HISTORY)).toBeNull();
  await press('TRY AGAIN');
  expect(await screen.findByText('RM 1,234.50')).toBeTruthy();
});

test('a receipt leaves out what the payment lacks, and is dated today without a date', async () => {
  await openScreen('Receipt', { signedInAs: 'aina', params: { paymentStatus: { ReceiptNumber: 'R8' } } });
  expect(await screen.findByText(dayjs().format('DD MMM, YYYY'))).toBeTruthy();
  expect(screen.getByText('RM -.--')).toBeTruthy();
  expect(screen.queryByText(/Account No\.|Payment Method/)).toBeNull();
});
