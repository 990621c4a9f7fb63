import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Linking } from 'react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, navigationRef } from '@/routes/navigate';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';

const NO_YEARS = 'There is no annual bill statement available for this account';
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const year = dayjs().year();

async function findOutMore(account: string) {
  await act(async () => navigate('Account'));
  fireEvent.press(await screen.findByText(account));
  await screen.findByText('View All Transactions');
  fireEvent.press(screen.getByText('Find Out More'));
  await screen.findByText('Annual Bill Statement');
}

test.each<[string, shown: string[], absent: string[]]>([
  [
    'My House',
    ['Account No: 1000100001', 'RM 1,035.50', 'RM 836.50 for Smart TV 43', 'PREVIOUS SUBSCRIPTION', 'RM -64.50'],
    ['RM 1,035.50 for Total', 'VIEW PDF BILL'],
  ],
  ['Parents', ['RM 45.00', 'NEW SUBSCRIPTION', 'RM 14.15', 'VIEW PDF BILL'], ['PREVIOUS SUBSCRIPTION']],
  ['1000100002', ['RM 129.00', `Year ${year - 3}`], ['NEW SUBSCRIPTION', `Year ${year - 2}`]],
])('the bill of "%s" shows what it is made of', async (account, shown, absent) => {
  await openScreen('Home', { signedInAs: 'aina' });
  await findOutMore(account);
  for (const text of shown) expect(await screen.findByText(text)).toBeTruthy();
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
});

test('a bill and a year open their documents, and the next account shows neither', async () => {
  await openScreen('Home', { signedInAs: 'aina' });
  await findOutMore('Parents');
  fireEvent.press(await screen.findByText('VIEW PDF BILL'));
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringMatching(/2000200001\d{4}\.pdf$/)));
  fireEvent.press(await screen.findByLabelText(`View PDF of ${year - 2}`));
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringContaining(`2000200001-${year - 2}.pdf`)));

  await findOutMore("Mum's house");
  expect(await screen.findByText(NO_YEARS)).toBeTruthy();
  expect(screen.queryByText(/Account No: |Bill Details|^Year /)).toBeNull();
});

test('nobody hears that there are no annual statements while they load', async () => {
  const { gateway } = await openAccount('About', '1000100001');
  const release = gateway.hold(endpoints.getYearlyBillSummary);
  await act(async () => navigate('BillingHistoryDetails'));
  expect(await screen.findByText('Bill Details')).toBeTruthy();
  expect(screen.queryByText(NO_YEARS)).toBeNull();
  release();
  expect(await screen.findByText(`Year ${year - 1}`)).toBeTruthy();
});

test('the insights begin with the first account and follow the choice of an own fixed line', async () => {
  // As by a link: the accounts come only later.
  await openScreen('BillSummary', { signedInAs: 'aina' });
  expect(await screen.findByText('RM 1,035.50')).toBeTruthy();

  fireEvent.press(screen.getByText('My House | 1000100001'));
  await screen.findByText('Select your account');
  const numbers = screen.getAllByText(/^\d{10}$/).map(({ children }) => children.join(''));
  expect(numbers).toEqual(['1000100001', '1000100002', '1000100003', '2000200001']);
  fireEvent.press(screen.getByText('1000100002'));
  expect(await screen.findByText('RM 129.00')).toBeTruthy();
  expect(screen.getByRole('button', { name: '1000100002' })).toBeTruthy();
  expect(screen.queryByText('RM 1,035.50')).toBeNull();

  fireEvent.press(screen.getByLabelText('Back'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Support'));
});

test('without an account the insights ask for nothing', async () => {
  const { gateway } = await openScreen('BillSummary');
  expect(await screen.findByText(NO_YEARS)).toBeTruthy();
  expect(gateway.requestsTo(endpoints.getYearlyBillSummary)).toEqual([]);
});

test('a charge without its amount tells none, and a total may come as a number', async () => {
  const fee = { title: 'Monthly Fee', amount: null, colorCode: '#EE7936', percentage: 100 };
  const total = { title: 'Total', amount: 1234.5, colorCode: '', percentage: 0 };
  await openScreen('BillSummary', {
    signedInAs: 'aina',
    prepare: ({ plan }) =>
      plan(endpoints.getTabroAccountDetailV3, { body: { response: { billDetails: { billAttribute: [fee, total] } } } }),
  });
  expect(await screen.findByText('RM -.-- for Monthly Fee')).toBeTruthy();
  expect(screen.getByText('RM 1,234.50')).toBeTruthy();
});
