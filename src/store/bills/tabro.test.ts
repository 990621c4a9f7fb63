import dayjs from 'dayjs';

import { endpoints } from '@/config/backEnd/endpoints';
import { getYearlyBillingSummary, setCurrentTabroData } from '@/store/bills/tabro.requests';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';
import { formatDate } from '@/utils/dates';

const { dispatch, getState } = store;
const cache = () => getState().persist.tabro.tabroData;
const monthsAgo = (months: number) => formatDate(dayjs().date(1).subtract(months, 'month'));

const saved = (billingAccountNo: string, months: number) => ({
  billingAccountNo,
  billDateOtherFormat: monthsAgo(months),
  billDate: 'old',
});

const account = (id: string, latestBillingDate: string | null = monthsAgo(0), isNonOwnerAccount = false) => ({
  id,
  EncryptedAccountNumber: `secret ${id}`,
  latestBillingDate,
  isNonOwnerAccount,
});

function start(...tabroData: ReturnType<typeof saved>[]) {
  const { gateway } = freshStore({ signedInAs: 'aina', saved: { tabro: { tabroData } } });
  return gateway;
}

const statements = endpoints.getTabroAccountDetailV3;
const fresh = { body: { response: { billDate: 'new' } }, times: 9 };

test('statements are fetched once, side by side, and only for own accounts that have a bill', async () => {
  const gateway = start(saved('A', 2), saved('B', 0));
  gateway.plan(statements, fresh);
  const all = [
    account('A', monthsAgo(2)),
    account('B'),
    account('C'),
    account('D', null),
    account('E', monthsAgo(0), true),
  ];
  await Promise.all(all.map((each) => dispatch(setCurrentTabroData(each))));
  await dispatch(setCurrentTabroData(account('C')));

  expect(gateway.requestsTo(statements).map(({ body }) => body)).toEqual([
    { billAccountNo: 'secret A', billDate: monthsAgo(2) },
    { billAccountNo: 'secret C', billDate: monthsAgo(0) },
  ]);
  expect(cache().map((each) => `${each.billingAccountNo} ${each.billDate}`)).toEqual(['B old', 'A new', 'C new']);
});

test('a newer bill replaces a statement that is current, and fresh by the calendar', async () => {
  start(saved('A', 0)).plan(statements, fresh);
  await dispatch(setCurrentTabroData(account('A')));
  expect(getState().tabro.tabroCurrentData).toMatchObject({ billDate: 'old' });
  await dispatch(setCurrentTabroData(account('A', monthsAgo(-1))));
  expect(getState().tabro.tabroCurrentData).toMatchObject({ billDate: 'new' });
});

test.each([
  ['no answer', { isCut: true }, saved('A', 2)],
  ['an answer without a statement', { body: { response: null } }, saved('A', 2)],
  ['an HTTP error', { status: 500 }, []],
])('%s leaves the cache as it is', async (_, answer, current) => {
  start(saved('A', 2)).plan(statements, answer);
  await dispatch(setCurrentTabroData(account('A')));
  expect(cache()).toEqual([saved('A', 2)]);
  expect(getState().tabro.tabroCurrentData).toEqual(current);
});

describe('annual statements', () => {
  const year = dayjs().year();
  const load = (number: string) =>
    dispatch(getYearlyBillingSummary({ billingAccountNo: number, systemName: 'KELVA' }, number));
  const rows = () => getState().tabro.billingSummary.map((entry) => `${entry.accountNumber} ${entry.year}`);

  test('leave out a year that fails, and stay when all do', async () => {
    start();
    await load('1000100002');
    expect(rows()).toEqual([`1000100002 ${year - 1}`, `1000100002 ${year - 3}`]);
    expect(getState().tabro.hasError).toBe(false);
    await load('1000100011');
    expect(getState().tabro).toMatchObject({ isLoading: false, hasError: true, billingSummary: { length: 2 } });
  });

  test('that come late are not stored, neither for another account nor after a sign-out', async () => {
    const gateway = start();
    gateway.answerLast(endpoints.getYearlyBillSummary);
    await Promise.all([load('1000100002'), load('1000100001')]);
    expect(rows()).toEqual([1, 2, 3].map((ago) => `1000100001 ${year - ago}`));

    const late = load('1000100002');
    dispatch(logoutDispatch());
    await late;
    expect(getState().tabro).toMatchObject({ billingSummary: [], hasError: false });
  });
});
