/*
 * Tests redemptions from the outside, through the gateway's routes, and then looks into the
 * operator's state. The first test sends orders that must fail and checks that no balance moves;
 * the second follows one voucher from the order to its use. Each case opens an operator of its
 * own.
 */
import { openOperator } from '../testing/customer';

/**
 * A valid order of 500 points by Aina for her own bill. Each case changes just what should make it
 * fail.
 */
const order = { itemId: 11, customerId: 7001, quantity: 5, accountId: 'B1000100001' };

// The two numbers are the HTTP status and the code in the body. They differ where the platform
// declines, which comes as 200 with code 202. 123.46 costs 12346 points, one more than Aina has.
// 0.01 of a coffee would cost 3 points, so only the check for whole pieces stops it.
test.each<[string, string, object, number, number]>([
  ['another member', 'ravi', {}, 403, 403],
  ['a linked account', 'aina', { accountId: 'B1000100011' }, 403, 403],
  ['a mobile bill with the rebate for homes', 'aina', { itemId: 21, accountId: 'B4000400001' }, 403, 403],
  ['a quantity below 0', 'aina', { quantity: -5 }, 400, 400],
  ['a part of a voucher', 'aina', { itemId: 42, quantity: 0.01 }, 400, 400],
  ['a withdrawn item', 'aina', { itemId: 28, quantity: 1 }, 410, 410],
  ['more than the balance', 'aina', { quantity: 123.46 }, 200, 202],
  ['a sold-out item', 'aina', { itemId: 14, quantity: 1 }, 200, 202],
  ['a voucher while suspended', 'maju', { customerId: 7002, itemId: 42, quantity: 1 }, 200, 202],
])('a redemption for %s costs nothing', async (_, person, changes, http, code) => {
  const { operator, as } = openOperator();
  // Copies the numbers, so the later comparison doesn't look at the same changed objects twice.
  const balances = () => operator.rewards.members.map(({ points }) => points);
  const before = balances();
  const { status, body } = await as(person)('getRedeemItem', { body: { ...order, ...changes } });
  // The platform's answers and the gateway's refusals write their status differently, so both
  // forms are read.
  expect([status, body.Status?.Code ?? body.status.code, balances()]).toEqual([http, code, before]);
});

test('a voucher costs its price, is held at once, and only its owner can use it', async () => {
  const { operator, as } = openOperator();
  // Item 16 can be redeemed once per member, so the same call works the first time and is declined
  // the second.
  const redeem = () => as('aina')('getRedeemItem', { body: { ...order, itemId: 16, quantity: 1 } });
  const { code } = (await redeem()).body.Response;
  expect((await redeem()).body.Status.Errors[0]).toContain('redemption limit');
  // The price is gone once, and the stock below fell from 50 to 49, so the declined order changed
  // neither.
  expect(operator.rewards.members[0]?.points).toBe(12_345 - 150);
  expect(operator.rewards.catalogue.find(({ item }) => item.id === 16)?.stock).toBe(49);

  const held = await as('aina')('getTallixMyRewards', { body: { customerId: 7001, page: 1, voucherFlag: 'new' } });
  // The new voucher is the first entry, as the list begins with the newest.
  const [{ code_value, redemptionId }] = held.body.Response.data;
  expect(code_value).toBe(code);
  expect((await as('ravi')('updateRewardsItem', { body: { voucherFlag: 'use', redemptionId } })).status).toBe(403);
});
