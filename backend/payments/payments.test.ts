import type { EndpointKey } from '@/config/backEnd/endpoints';
import { returnAddress } from '@/config/payments/payments';
import { balanceCents } from '../accounts/accounts';
import { openOperator } from '../testing/customer';

const paying = (billingAccountNo: string, amount: string, more = {}) => ({
  body: { URL: returnAddress, billings: [{ billingAccountNo, amount }], orderTrxRefId: 'ORD1', ...more },
});

const bills = 'requestOwnerCreatedetailsVemu';
const deposit = 'requestQuasorOwnerCreatedetailsInternationalRoaming';
const order = 'request5gOwnerCreatedetailsVemu';

function open() {
  const opened = openOperator();
  opened.operator.payments.orders.set('ORD1', { person: 'aina', cents: 88_80 });
  return opened;
}

test.each<[string, string, EndpointKey, ReturnType<typeof paying>, number]>([
  ['all of a due below the minimum', 'maju', bills, paying('2000200021', '0.50'), 200],
  ['less than the minimum', 'aina', bills, paying('1000100001', '0.50'), 400],
  ['what is no amount', 'aina', bills, paying('1000100001', '1e3'), 400],
  ["a stranger's bill as one's own", 'aina', bills, paying('1000100012', '5'), 404],
  ['a number with a blank', 'aina', 'requestNonOwnerCreatedetailsVemu', paying(' 1000100012', '5'), 404],
  ['with a foreign way back', 'aina', bills, paying('1000100001', '5', { URL: 'https://evil.example' }), 400],
  ['a smaller deposit', 'aina', deposit, paying('4000400001', '3'), 400],
  ['a deposit that is not due', 'aina', deposit, paying('4000400002', '300'), 409],
  ['an order at another price', 'aina', order, paying('4000400001', '1.00'), 400],
  ["somebody else's order", 'maju', order, paying('4000400001', '88.80'), 404],
])('paying %s', async (_, person, key, sent, status) => {
  expect((await open().as(person)(key, sent)).status).toBe(status);
});

test('money counts once, for what it was paid for, and its status is for the payer alone', async () => {
  const { operator, as } = open();
  const { payments, accounts } = operator;
  const account = accounts.find(({ number }) => number === '4000400001');
  await as('aina')(bills, paying('4000400001', '38'));
  await as('aina')(deposit, paying('4000400001', '300'));
  await as('aina')(order, paying('4000400001', '88.80'));
  expect(payments.redeem('ORD1')).toBe(false);

  for (const payment of [...payments.all, ...payments.all]) payments.end(payment, 'SUCCESSFUL');
  expect([account && balanceCents(account), account?.needsRoamingDeposit]).toEqual([100_00, false]);
  expect([payments.redeem('ORD1'), payments.redeem('ORD1')]).toEqual([true, false]);
  expect((await as('aina')(order, paying('4000400001', '88.80'))).status).toBe(409);

  const query = { MERCHANT_TRANID: payments.all[0]?.id ?? '' };
  expect((await as('maju')('getGuestPaymentStatusVemu', { query })).status).toBe(404);
});
