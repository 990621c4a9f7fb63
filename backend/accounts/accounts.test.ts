/*
 * Reads accounts, bills and services as different demo people and checks that the answers agree
 * with each other and with what each person may see. Lists are flattened by `listOf` into own and
 * linked accounts, which the tests then follow into bills and favourites. The expected amounts and
 * orders come from the demo accounts, so changing those means changing the numbers here.
 */
import dayjs from 'dayjs';

import type {
  AccountListResponse,
  BillingAccount,
  BillingRecord,
  CustomerAccountAnswer,
} from '@/services/types/accounts';
import { amountOf } from '@/utils/price';
import { openOperator } from '../testing/customer';

/**
 * The system is known per customer, not per account, so it is copied onto each account before the
 * grouping is lost.
 */
const accountsIn = (customers: CustomerAccountAnswer[]) =>
  customers.flatMap(({ SystemName, BillingAccounts }) =>
    (BillingAccounts ?? []).map((account): BillingAccount & { system: string } => ({ ...account, system: SystemName })),
  );

const listOf = async (ask: ReturnType<ReturnType<typeof openOperator>['as']>) => {
  const { body } = await ask('getAccountMainV3');
  const { CustomerAccounts, CustomerAccountsNonOwner } = body.Response as AccountListResponse;
  return { own: accountsIn(CustomerAccounts), linked: accountsIn(CustomerAccountsNonOwner) };
};

// The systems follow the order of the demo accounts, grouped by customer. The closed account is
// missing from the first row: three accounts with KELVA, but two entries.
test.each([
  ['aina', ['KELVA', 'KELVA', 'DORVAN', 'ZAZIDU', 'ZAZIDU', 'QUASOR', 'QUASOR'], ['KELVA', 'QUASOR']],
  ['maju', ['KELVA', 'DORVAN'], []],
  ['marco', [], ['KELVA']],
])('%s has accounts of these systems', async (person, own, linked) => {
  const list = await listOf(openOperator().as(person));
  expect(list.own.map(({ system }) => system)).toEqual(own);
  expect(list.linked.map(({ system }) => system)).toEqual(linked);
});

test('who has no accounts is told so, and a new customer sees theirs once they have validated', async () => {
  const { as } = openOperator();
  // `heldBy` leaves out own accounts until the person is verified, so for hafiz the 204 says
  // nothing about whether accounts exist. His two appear after the validation below.
  for (const person of ['nora', 'ravi', 'hafiz']) expect((await as(person)('getAccountMainV3')).status).toBe(204);
  await as('hafiz')('requestValidateServiceNo', { body: { service_id: '1234567890' } });
  expect((await listOf(as('hafiz'))).own).toHaveLength(2);
});

test('closed accounts come under their customer from an answer of their own', async () => {
  const ask = openOperator().as('aina');
  const { body } = await ask('getAccountMainV3');
  const withFinal = body.Response.CustomerAccounts.filter(({ HasFinal }: CustomerAccountAnswer) => HasFinal === 'Y');
  const final = (await ask('getFinalAccount')).body.Response.CustomerAccounts;
  // Matching against an array of one also proves that no other customer is marked.
  expect(withFinal).toMatchObject([{ AccountNo: final[0].AccountNo }]);
  expect(accountsIn(final)).toMatchObject([{ AccountStatus: 'Terminated', AccountLabel: 'Old flat' }]);
});

test('the bills of every account hang together', async () => {
  const ask = openOperator().as('aina');
  const { own, linked } = await listOf(ask);
  const due: Record<string, string | undefined> = {};

  for (const account of [...own, ...linked]) {
    const number = account.EncryptedAccountNumber ?? '';
    // An encrypted number must contain +, / and =, whichever of the first two comes first. Its
    // three leading bytes turn into "+//+", and the ten digits after them make 13 bytes, which
    // base64 pads with "==".
    expect(number).toMatch(/\+.*\/.*=|\/.*\+.*=/);
    const isMobile = account.system === 'QUASOR';
    // The encrypted number goes into the request as it was listed, so this also covers reading it
    // back. The mobile route wraps its answer in `response`, the other one in `Response`.
    const { body } = await ask(isMobile ? 'getBillingsV5' : 'getBillings', { body: { BillingAccountNo: number } });
    const record: BillingRecord = isMobile ? body.response : body.Response;
    const { BillingHistory: bills = [], PaymentHistory: payments = [], LatestDueUnbilledUsage: now } = record;
    expect(bills[0]?.AccountNo).toBe(account.AccountNumber);

    // What is due now is what the newest bill asked for, less what was paid since.
    const paidSince = payments.filter(({ TransactionDatetime }) => TransactionDatetime > (bills[0]?.BillDate ?? ''));
    const paid = paidSince.reduce((sum, { PaymentAmount }) => sum + (amountOf(PaymentAmount) ?? 0), 0);
    const outstanding = now ? now.OutstandingAmount : undefined;
    // Compares to within half a cent, because the sums are made with fractions.
    expect(amountOf(outstanding)).toBeCloseTo((amountOf(bills[0]?.TotalDue) ?? 0) - paid);
    expect(payments.every(({ TransactionDatetime }) => dayjs(TransactionDatetime).isBefore(dayjs()))).toBe(true);
    // Amounts are kept by label, so at most one account may lack a nickname, or a later one would
    // replace it under 'no name'.
    due[account.AccountLabel ?? 'no name'] = outstanding;
  }
  // 1,234.50 is the newest bill of 1,035.50 plus an unpaid 199.00 from the one before. A negative
  // amount means that too much was paid.
  expect(due).toMatchObject({ 'My House': '1,234.50', 'no name': '0.00', Parents: '-12.50', 'Old mobile': '58.30' });
});

test('a statement explains a bill', async () => {
  const ask = openOperator().as('aina');
  // The statement is looked up by account and bill date, and the dates move with the day of the
  // test, so the date is taken from the newest bill.
  const { BillDate } = (await ask('getBillings', { body: { BillingAccountNo: '1000100001' } })).body.Response
    .BillingHistory[0];
  const { body } = await ask('getTabroAccountDetailV3', { body: { billAccountNo: '1000100001', billDate: BillDate } });
  const amounts = body.response.billDetails.billAttribute.map(({ amount }: { amount: string }) => amountOf(amount));
  // The last line of a statement is its total, here 199.00 for the month and 836.50 for a
  // purchase. The lines before it must add up to the same.
  expect(amounts.at(-1)).toBe(1035.5);
  expect(amounts.slice(0, -1).reduce((sum: number, part: number) => sum + part)).toBeCloseTo(1035.5);
});

test('bills follow the list with a delay', async () => {
  const ask = openOperator({ billingLagMs: 100 }).as('aina');
  let hasBills = false;
  // Not awaited on purpose: the list is asked for while the bills are still waiting out their 100
  // ms, and must arrive first.
  const bills = ask('getBillings', { body: { BillingAccountNo: '1000100001' } }).then(() => {
    hasBills = true;
  });
  await ask('getAccountMainV3');
  expect(hasBills).toBe(false);
  // Lets the slow request finish, so that nothing is still running when the test ends.
  await bills;
});

const fibre = { BillingAccountNo: '1000100001' };

// Marco holds a link to this fibre account, so his rows on a linked account show that even an
// account in one's list refuses what is for owners. The other rows name accounts that the person
// doesn't hold at all.
test.each([
  ['reads bills of a stranger', 'maju', 'getBillings', { body: fibre }],
  ['reads services of a stranger', 'maju', 'getServices', { body: fibre }],
  ['reads the usage of a linked account', 'marco', 'getBroadbandUsage', { query: { serviceId: 'aina.rahman@zelvo' } }],
  [
    'reads the contact number of a linked account',
    'marco',
    'retrieveBillingProfile',
    { body: { RetrieveBillingProfileRequest: fibre } },
  ],
  [
    'changes a linked account',
    'marco',
    'requestUpdateBillingEmail',
    { body: { UpdateBillingProfileRequest: { ...fibre, BillingEmailTO: 'm@example.com' } } },
  ],
  ['reads the SIM of a stranger', 'marco', 'requestQuasorPhoneSettings', { body: { CCID: '896000123456789' } }],
] as const)('nobody %s, whatever the headers say', async (_what, person, key, sent) => {
  // The header claims a role. Access has to follow from the accounts and links on record, so the
  // claim must change nothing.
  const { status } = await openOperator().as(person)(key, { ...sent, headers: { isnonowner: 'Y' } });
  expect(status).toBe(403);
});

test('a link shows what is to pay and nothing of the owner', async () => {
  const ask = openOperator().as('marco');
  const { linked } = await listOf(ask);
  expect(linked).toMatchObject([{ AccountLabel: 'Flat in Petaling Jaya', Id: 'L1' }]);
  const seen = [
    await ask('getAccountMainV3'),
    await ask('getServices', { body: fibre }),
    await ask('getBillings', { body: fibre }),
  ];
  // Proves that the bills really are among the answers. Without it the check below would also pass
  // on empty ones.
  expect(JSON.stringify(seen)).toContain('1,234.50');
  expect(JSON.stringify(seen)).not.toMatch(/900101|aina@example|aina\.rahman|Kenanga|0123456789|Farah|\.pdf/);
});

test('the favourite is on Home and marked in the list', async () => {
  const ask = openOperator().as('aina');
  const home = async () => (await ask('getHomeInfo', { query: { category: 'FAVORITEACCOUNT' } })).body.response;
  expect(await home()).toEqual({ favoriteAccount: { billingAccountNo: '1000100001' } });
  const list = (await ask('getFavouriteAccount')).body.response;
  // Three marks are expected: true for the pinned account, false for the others that are open, and
  // undefined for the closed one.
  expect(new Set(list.map(({ active }: { active?: boolean }) => active))).toEqual(new Set([true, false, undefined]));

  const { encryptedBillingAccountNo } = list.find(
    ({ accountLabel }: { accountLabel: string }) => accountLabel === 'Parents',
  );
  // Pins by the encrypted number, while Home answers with the plain one.
  await ask('setFavouriteAccount', { body: { billingAccountNo: encryptedBillingAccountNo } });
  expect(await home()).toEqual({ favoriteAccount: { billingAccountNo: '2000200001' } });
});
