/*
 * Checks that late-repair rebates stay with the account they belong to, by sending one claim as
 * the wrong person and then for the wrong account.
 */
import { openOperator } from '../testing/customer';

const body = { billAcctNo: '1000100001', ttNumber: '1-58204417', serviceId: 'aina.rahman@zelvo' };

test('a rebate is offered to the owner only, and claimed only by them, for its own account', async () => {
  const { as } = openOperator();
  expect((await as('marco')('checkEligibilityRebate24Hour')).body.response).toEqual([]);
  expect((await as('marco')('claimRebate24HourV3', { body })).status).toBe(403);
  // The 404 shows that Aina passes the check of ownership here, and that the ticket is what
  // doesn't fit the account.
  expect((await as('aina')('claimRebate24HourV3', { body: { ...body, billAcctNo: '1000100002' } })).status).toBe(404);
  // Both rebates are still there, so the refused claims have marked nothing.
  expect((await as('aina')('checkEligibilityRebate24Hour')).body.response).toHaveLength(2);
});
