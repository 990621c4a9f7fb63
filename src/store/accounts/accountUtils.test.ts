import type { AccountListResponse, BillingAccount, ServiceAccount, SystemName } from '@/services/types/accounts';
import { getAcccountInformation, getInternetServiceId, getLatestBPNotReady } from '@/store/accounts/accountInfoUtils';
import {
  type AccountListEntry,
  accountMainUtils,
  addItemPayment,
  billingMainUtils,
  outstandingAmount,
  paymentData,
  profilingData,
} from '@/store/accounts/accountUtils';

const customer = (SystemName: SystemName, ...BillingAccounts: BillingAccount[]) => ({
  OrbelPrimaryCustomerIDType: 'New NRIC',
  OrbelCustomerIDNumber: '900101145678',
  SystemName,
  Name: 'Aina',
  AccountNo: `ca-${SystemName}`,
  BillingAccounts,
});
const service = (Type: string, ProductName = ''): ServiceAccount => ({
  ServiceID: '0123456789',
  Status: 'Active',
  Type,
  NetworkType: Type,
  ProductName,
  PrimaryOfferingName: ProductName,
});
const accounts = (own: AccountListResponse['CustomerAccounts'], linked: AccountListResponse['CustomerAccounts'] = []) =>
  accountMainUtils({ CustomerAccounts: own, CustomerAccountsNonOwner: linked });

test('lists own accounts before linked ones, without amounts until their bills are in', () => {
  const entries = accounts(
    [{ ...customer('KELVA'), BillingAccounts: undefined }, customer('QUASOR', { AccountNumber: '2' })],
    [customer('KELVA', { AccountNumber: '3', Id: 'link' })],
  );
  const [mobile, linked] = profilingData(entries);
  expect(mobile).toMatchObject({ id: 'ca-QUASOR', billingAccountNumber: '2', isNonOwnerAccount: false });
  expect(linked).toMatchObject({ id: '3', isNonOwnerAccountId: 'link', isNonOwnerAccount: true });
  expect(linked).toMatchObject({ amount: 'RM -.--', dueDate: '-', latestBillingDate: null });
  expect(entries.map(paymentData.validateAmount)).toEqual(['0.00', '0.00']);
});

test('a field that the back end writes as null is one that the account lacks', () => {
  const account = { AccountNumber: '1', City: null, InvoiceProfileIntegration: null } as unknown as BillingAccount;
  const [entry] = accounts([customer('KELVA', account)]);
  expect(entry).not.toHaveProperty('City');
  expect(entry).not.toHaveProperty('InvoiceProfileIntegration');
});

test('takes the newest bill and the amounts of a billing record', () => {
  const [entry] = accounts([customer('KELVA', { AccountNumber: '1' })]) as [AccountListEntry];
  const bill = { BillNo: 'B2', BillDate: '2024-02-15', BillDueDate: '2024-03-05', AccountNo: '1' };
  const billed = billingMainUtils(
    {
      BillingHistory: [bill as never, { ...bill, BillNo: 'B1' } as never],
      CreditUtilization: { CreditLimit: '500', ExposurePct: '49.5' },
      LatestDueUnbilledUsage: { OutstandingAmount: '1,234.50', UnbilledAmount: '10.00' },
    },
    entry,
  );
  expect(profilingData([billed])[0]).toMatchObject({ amount: '1,234.50', dueDate: '05 Mar, 2024', billingNo: 'B2' });
  expect(paymentData.validateAmount(billed)).toBe('1234.50');
  expect(paymentData.creditUtilization(billed.creditUtilization)).toBe('50% of RM 500');
  expect(profilingData([billingMainUtils({ LatestDueUnbilledUsage: '' }, entry)])[0]).toMatchObject({ amount: 0 });
  const amountWith = (LatestDueUnbilledUsage: '' | object) =>
    profilingData([billingMainUtils({ BillingHistory: [bill as never], LatestDueUnbilledUsage }, entry)])[0]?.amount;
  expect([amountWith(''), amountWith({})]).toEqual([0, 'RM -.--']);
});

test.each([
  ['1,234.5', '1234.50'],
  ['45', '45.00'],
  [45.5, '45.50'],
  ['-12.00', '-12.00'],
  ['', '0.00'],
  ['RM -.--', '0.00'],
])('an outstanding amount of %p is paid with %s', (OutstandingAmount, amount) =>
  expect(paymentData.validateAmount({ latestDueUnbilledUsage: { OutstandingAmount } } as AccountListEntry)).toBe(
    amount,
  ),
);

test.each<[SystemName, Partial<BillingAccount>, string, string]>([
  ['KELVA', {}, 'Fibre', 'isZelvo'],
  ['DORVAN', {}, 'Telephony/\nLumora', 'isLumora'],
  ['ZAZIDU', { AccountType: 'Wireless' }, 'zelvo Air', 'isMobile'],
  ['ZAZIDU', {}, 'Postpaid', 'isMobile'],
  ['QUASOR', { ListOfServices: [service('Broadband'), service('GSM')] }, 'zelvo World', 'isZelvoWorld'],
  ['QUASOR', { ListOfServices: [service('Broadband')] }, 'Broadband', 'isZelvo'],
  ['QUASOR', { ListOfServices: [service('GSM', 'Zelvo AIR 59')] }, 'zelvo Air', 'isZelvoAir'],
  ['QUASOR', { ListOfServices: [service('GSM', 'ZEL5G Air')] }, 'zelvo Air', 'isMobile'],
  ['QUASOR', { ListOfServices: [service('GSM', 'Postpaid 99')] }, 'Postpaid', 'isMobile'],
  ['QUASOR', {}, 'Postpaid', 'isMobile'],
  ['QUASOR', { ListOfServices: '' as never }, 'Postpaid', 'isMobile'],
])('knows an account of %s with %p as "%s"', (system, account, iconText, kind) => {
  const entries = accounts([customer(system, { AccountNumber: '1', ...account })]);
  expect(profilingData(entries)[0]?.iconText).toBe(iconText);
  expect(addItemPayment(entries)[0]).toMatchObject({ kind, n: 1 });
});

test.each([
  [0, 100_000],
  [5, 1],
  [50, 1000],
  [500, 10],
  [5000, 100],
  [-50, 1000],
  [-5000, 100],
])('counts up to %p in steps of %p', (amount, step) => expect(outstandingAmount(amount)).toBe(step));

describe('the request to pay by the due date', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-18T12:00:00') }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['is made while a bill is open', '2024-03-10', '05 Apr, 2024', true],
    ['rests while the next bill is being made', '2024-02-15', '05 Mar, 2024', false],
    ['reads the dates of bills as well', '2024-02-15', '2024-03-05', false],
    ['comes back when the next bill is late', '2024-02-10', '01 Mar, 2024', true],
    ['is made without a date', '2024-02-15', '-', true],
  ])('%s', (_, billed, due, isAsked) => expect(getLatestBPNotReady(billed, due)).toBe(isAsked));
});

test('finds the last service of an account and its broadband login', () => {
  const entries = accounts([customer('QUASOR', { AccountNumber: '1', ListOfServices: [service('A'), service('B')] })]);
  expect(getAcccountInformation(entries, '1')?.Type).toBe('B');
  expect(getAcccountInformation(entries, '2')).toBeNull();
  const Products = [
    { ProductName: 'Voice', SerialNumber: '03' },
    { ProductName: 'Internet', SerialNumber: 'aina@zelvo' },
  ];
  expect(getInternetServiceId({ ...service('A'), Products }).SerialNumber).toBe('aina@zelvo');
  expect(getInternetServiceId(service('A'))).toEqual({ ProductName: '', SerialNumber: '' });
});
