import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { endpoints } from '@/config/backEnd/endpoints';
import { told } from '@/platform/vendors/outsideServices';
import { navigate } from '@/routes/navigate';
import { askAboutNumber } from '@/screens/accounts/contactNumber';
import type { ServiceAccount } from '@/services/types/accounts';
import { type AccountListEntry, accountMainUtils } from '@/store/accounts/accountUtils';
import { profileSet } from '@/store/identity/profile';
import { loginAction } from '@/store/identity/profile.signIn';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/time';
import { nowSeconds, patterns } from '@/utils/dates';

const inAWeek = dayjs().add(7, 'day');

/** An account that the app remembers, with what makes it special. */
function entry(AccountLabel: string, amount: string, more: Partial<AccountListEntry> = {}): AccountListEntry {
  const [plain] = accountMainUtils({
    CustomerAccounts: [
      {
        OrbelPrimaryCustomerIDType: 'New NRIC',
        OrbelCustomerIDNumber: '900101145678',
        SystemName: 'KELVA',
        Name: 'Aina',
        AccountNo: 'CA1',
        // Some operators write numbers where others write texts.
        OrbelContactCellPhone: 60123456789 as never,
        BillingAccounts: [{ AccountNumber: AccountLabel, AccountLabel, AccountStatus: 'Active' }],
      },
    ],
    CustomerAccountsNonOwner: [],
  }) as [AccountListEntry];
  return { ...plain, latestDueUnbilledUsage: { OutstandingAmount: amount }, ...more };
}

const due = (BillDueDate: string) => ({ latestBilling: { BillDate: '2024-01-01', BillDueDate } });
const services = (...states: string[]) => ({
  ListOfServices: states.map((Status) => ({ ServiceID: Status, Status }) as ServiceAccount),
});
const autopay = { InvoiceProfileIntegration: { PaymentMethod: 'Credit Card' } };

const states: [AccountListEntry, shown: string[], absent: string[]][] = [
  [entry('a', '0.00', due('2024-01-21')), ['RM 0.00', 'All Clear', 'ACTIVE'], ['SUSPENDED']],
  [entry('b', '-12.50'), ['RM -12.50', 'Paid Extra'], []],
  [
    entry('c', '1,234,567.89', due(inAWeek.format('YYYY-MM-DD'))),
    ['RM 1,234,567.89', `Pay before ${inAWeek.format(patterns.dueDate)}`],
    [],
  ],
  [entry('d', '120.00'), ['RM 120.00'], ['Pay before', 'All Clear']],
  [entry('e', '9.00', services('Barring', 'Suspended')), ['ACTIVE', 'SUSPENDED'], []],
  [entry('f', '9.00', services('Barring', 'Active')), ['ACTIVE'], ['SUSPENDED']],
  [entry('g', '9.00', autopay), ['AUTOPAY ENABLED'], ['LINKED ACCOUNT']],
  [entry('h', '9.00', { ...autopay, isNonOwnerAccount: true }), ['LINKED ACCOUNT'], ['AUTOPAY ENABLED']],
];

test('each account shows its amount, when to pay, and its tags', async () => {
  const list_of_accounts = states.map(([account]) => account);
  const saved = { cacheState: { accounts: { cacheTime: nowSeconds(), list_of_accounts, encryptedCustomerId: null } } };
  await openScreen('Account', { signedInAs: 'aina', saved });
  const cards = screen.getAllByRole('button', { name: /View Account/ });
  await waitFor(() => expect(screen.getByText('RM 1,234,567.89')).toBeTruthy());
  expect(cards).toHaveLength(states.length);
  for (const [index, [, shown, absent]] of states.entries()) {
    const card = within(cards[index] as never);
    for (const text of shown) expect(card.getByText(text)).toBeTruthy();
    for (const text of absent) expect(card.queryByText(text, { exact: false })).toBeNull();
  }
  expect(screen.getByText(/^Last updated on /)).toBeTruthy();
  expect(screen.getByText('Pay Bills')).toBeTruthy();
});

test('one bill that can not be had leaves only its own amount open', async () => {
  await openScreen('Account', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getBillings, { isCut: true }),
  });
  expect(await screen.findByText('RM -12.50')).toBeTruthy();
  expect(screen.getAllByText('RM -.--')).toHaveLength(1);
});

test('a list that can not be had can be tried again', async () => {
  await openScreen('Account', {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getAccountMainV3, { status: 500 }),
  });
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('My House')).toBeTruthy();
});

test.each([
  [undefined, 'Login now to manage your accounts.'],
  ['nora', /not updated your ID number/],
  ['hafiz', 'VALIDATE MY SERVICE'],
  ['ravi', 'REFRESH ACCOUNT'],
])('%s finds the way to accounts', async (signedInAs, text) => {
  await openScreen('Account', { signedInAs });
  expect(await screen.findByText(text)).toBeTruthy();
});

test.each([
  ['slow', {}],
  ['failed', { status: 500 }],
])('a %s sign-in to the back end is no lack of services', async (_, answer) => {
  const { gateway, store } = await openScreen('Account');
  gateway.whoSignsIn = 'aina';
  const release = gateway.hold(endpoints.requestLoginSB, answer);
  store.dispatch(loginAction('', 'personal'));
  await waitFor(() => expect(screen.queryByText(/^Login now/)).toBeNull());
  expect(screen.queryByText('Unable to Proceed')).toBeNull();
  release();
  await settle();
  expect(screen.queryByText('Unable to Proceed')).toBeNull();
  if ('status' in answer) fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('My House')).toBeTruthy();
});

test('an old phone number is asked about until it is confirmed, by one screen at a time', async () => {
  const { store } = await openScreen('Account', { signedInAs: 'ravi' });
  await screen.findByText('Yes');
  await act(async () => navigate('AccountScreen'));
  expect(screen.getAllByText('Contact Update', { includeHiddenElements: true })).toHaveLength(1);
  fireEvent.press(screen.getByText('Yes'));
  expect(screen.queryByText('Contact Update')).toBeNull();
  expect(askAboutNumber(store.getState().persist.profile)).toBeUndefined();
});

test('services that turn out to be the customer’s bring the accounts', async () => {
  const { gateway, store } = await openScreen('Account', { signedInAs: 'hafiz' });
  await act(async () => store.dispatch(profileSet({ key: 'isValidated', value: true })));
  await waitFor(() => expect(gateway.requestsTo(endpoints.getAccountMainV3)).toHaveLength(1));
});

test('each section is checked for maintenance when it opens, and only its own page closes', async () => {
  const maintained = { navigation: 'Account/activity', status: true };
  const { gateway } = await openScreen('Account', { signedInAs: 'aina' });
  await screen.findByText('My House');
  gateway.plan(endpoints.checkScreenMaintenance, { status: 200, body: { response: [maintained] }, times: 9 });
  told.length = 0;
  fireEvent.press(screen.getByRole('tab', { name: 'My Activity' }));
  expect(await screen.findByText(/undergoing\s+maintenance/)).toBeTruthy();
  fireEvent.press(screen.getByRole('tab', { name: 'My Account' }));
  expect(screen.getByText('My House')).toBeTruthy();
  const events = told.filter(({ call }) => call === 'logEvent').map(({ values }) => values[1]);
  // The list behind the page of maintenance tells of its load whenever that ends.
  expect(events.filter((event) => !JSON.stringify(event).includes('LOAD_CONTENT'))).toMatchObject(
    ['My Activity', 'TAP_TAB_ACTIVITY', 'My Account', 'TAP_TAB_ACCOUNT'].map((event_label) => ({ event_label })),
  );
});
