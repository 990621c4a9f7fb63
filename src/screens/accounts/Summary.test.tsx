import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { profilingData } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3, setCurrentAccount } from '@/store/accounts/details.requests';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/time';

/** Opens an account from the overview, as its customer does. */
async function openAccount(name: string) {
  await openScreen('Account', { signedInAs: 'aina' });
  fireEvent.press(await screen.findByText(name));
}

const homeActions = ['Upgrade Plan', 'Buy Add-On', 'Relocate Zelvo'];

test.each<[string, shown: string[], absent: string[]]>([
  [
    'My House',
    ['zelvo Home 300Mbps', 'Sign Up Autopay', 'Find Out More', 'PDF In Progress', 'RM 1,500.00', ...homeActions],
    ['Change Plan'],
  ],
  ['Parents', ['Lumora', 'Find Out More', ...homeActions], []],
  ['Wireless', ['zelvo Air 79', 'Sign Up Autopay', ...homeActions], ['Find Out More']],
  [
    'Aina mobile',
    ['zelvo Mobile 99', '0123456789', 'Change Plan'],
    ['Sign Up Autopay', 'Modify Autopay', 'Find Out More', ...homeActions],
  ],
  [
    "Mum's phone",
    ['zelvo Mobile 39', '01122******', 'View Receipt'],
    ['Change Plan', 'PDF In Progress', 'View PDF', 'Credit Details'],
  ],
])('"%s" opens with all that belongs to it', async (name, shown, absent) => {
  await openAccount(name);
  for (const text of shown) expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
  expect(await screen.findByRole('img', { name: /RM\d/ })).toBeTruthy();
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
  expect(screen.getAllByText(/^(BILLING|PAYMENT)$/)).toHaveLength(3);
});

test('each amount stands under its own name', async () => {
  await openAccount('My House');
  expect(await screen.findByText('PDF In Progress')).toBeTruthy();
  fireEvent.press(screen.getByText('View unbilled amount'));
  const lines = screen.getAllByText(
    /^(RM |Payable Amount Due|Unbilled Amount|Credit (limit|utilisation)|BILLING|PAYMENT)/,
  );
  expect(lines.map(({ children }) => children.join(''))).toEqual([
    ...['Payable Amount Due', 'RM 1,234.50', 'Unbilled Amount', 'RM 24.90'],
    ...['Credit limit', 'RM 1,500.00', 'Credit utilisation', 'RM 1,259.40'],
    // The newest bill asks for that of the month before as well: its own charges are 1,035.50.
    ...['BILLING', 'RM 1,234.50', 'BILLING', 'RM 199.00', 'PAYMENT', 'RM 199.00'],
  ]);
});

test('whatever has a receipt number shows it, and a payment with a document leads to both that and its receipt', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const { gateway } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('RM 1,234.50');
  const URL = 'https://www.example.com/R1.pdf';
  const Response = {
    PaymentHistory: [{ TransactionDatetime: '2026-05-02 09:30:00', PaymentAmount: '20.00', ReceiptNumber: 'R1', URL }],
    PurchaseHistory: {
      SubscriberAndPurchaseDetails: [{ PurchaseDate: '2026-05-01', TotalAmount: '5.00', ReceiptNumber: 'R2' }],
    },
  };
  gateway.plan(endpoints.getBillings, { body: { Status: { Code: 200, Type: 'OK' }, Response } });
  fireEvent.press(screen.getByText('My House'));
  expect(await screen.findByText('Receipt Number : R2')).toBeTruthy();
  fireEvent.press(screen.getByText('View PDF'));
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringMatching(/R1/)));
  fireEvent.press(screen.getByText('View Receipt'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'Receipt',
      params: { paymentStatus: { ReceiptNumber: 'R1' } },
    }),
  );
});

test('a credit limit may come as a number', async () => {
  const { gateway } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('RM 1,234.50');
  const Response = { CreditUtilization: { CreditLimit: 1500, CreditUtilization: 12.5 } };
  gateway.plan(endpoints.getBillings, { body: { Status: { Code: 200, Type: 'OK' }, Response } });
  fireEvent.press(screen.getByText('My House'));
  expect(await screen.findByText('RM 1500.00')).toBeTruthy();
  expect(screen.getByText('RM 12.5')).toBeTruthy();
});

test('a bill opens as a document', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openAccount('My House');
  fireEvent.press(await screen.findByText('View PDF'));
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringMatching(/1000100001/)));
});

test('bills that can not be had hide no services, and are no lack of transactions', async () => {
  const { gateway } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('RM 1,234.50');
  gateway.plan(endpoints.getBillings, { status: 500 });
  fireEvent.press(screen.getByText('My House'));
  expect(await screen.findByText('zelvo Home 300Mbps')).toBeTruthy();
  // In the place of the chart, and of the list.
  expect(await screen.findAllByText(/transactions can not be shown/)).toHaveLength(2);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByText('RM -.--')).toBeTruthy();
});

test('nobody hears that there are no transactions before the bills are in', async () => {
  const { gateway } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('RM 1,234.50');
  const release = gateway.hold(endpoints.getServices);
  fireEvent.press(screen.getByText('My House'));
  expect(await screen.findByText('Payable Amount Due')).toBeTruthy();
  expect(screen.queryByText('Transaction History')).toBeNull();
  release();
  expect(await screen.findByText('PDF In Progress')).toBeTruthy();
});

test('a reload of the account list asks nothing again about the account that is open', async () => {
  const { gateway, store } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('RM 1,234.50');
  fireEvent.press(screen.getByText('My House'));
  expect(await screen.findByText('PDF In Progress')).toBeTruthy();
  const [house] = store.getState().persist.cacheState.accounts.list_of_accounts;
  const asked = () =>
    gateway
      .requestsTo(endpoints.getServices)
      .filter(({ body }) => body.BillingAccountNo === house?.EncryptedAccountNumber).length;
  const before = asked();
  await store.dispatch(getAccountMainV3v3());
  await settle();
  expect(asked()).toBe(before + 1);
});

test('an account left before its services came asks for no bills under the name of the next', async () => {
  const { gateway, store } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('RM 1,234.50');
  const [house, , , parents] = profilingData(store.getState().persist.cacheState.accounts.list_of_accounts);
  const asked = gateway.requestsTo(endpoints.getBillings).length;
  const release = gateway.hold(endpoints.getServices);
  fireEvent.press(screen.getByText('My House'));
  if (parents) setCurrentAccount(parents);
  expect(await screen.findByText('RM -12.50')).toBeTruthy();
  await waitFor(() => expect(screen.getByText('Lumora')).toBeTruthy());
  release();
  await settle();
  const bodies = gateway.requestsTo(endpoints.getBillings).slice(asked);
  expect(bodies).toHaveLength(1);
  expect(bodies[0]?.body).not.toMatchObject({ BillingAccountNo: house?.EncryptedAccountNumber });
});
