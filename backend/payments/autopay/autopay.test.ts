/*
 * Follows the ending of an autopay on a mobile account through both of its requests, first the
 * details and then the form. All steps share one operator, so their order matters.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { openOperator } from '../../testing/customer';

test('the mobile system ends an autopay only for its owner, as it has prepared it, and once', async () => {
  const { operator, as } = openOperator();
  const wish = {
    BillingAccNo: '4000400001',
    URL: operator.atSite(endpoints.getPaymentReturnURL),
    Type: 'Termination',
    ActionType: 'UBC',
    Amount: 1,
  };
  const prepare = (who: string, change = {}) =>
    as(who)('requestAutopayCreatedetailsIpay88', { body: { ...wish, ...change } });
  // Somebody else's account is refused before the wish itself is looked at.
  expect((await prepare('hafiz')).status).toBe(403);
  expect((await prepare('aina', { Amount: 0 })).status).toBe(400);

  const { SRNumber, CCID } = (await prepare('aina')).body.Response;
  const form = { accountNumber: '4000400001', requestType: 'Termination', srNumber: SRNumber, ccNumber: CCID };
  const send = async (change = {}) => (await as('aina')('submitAutoPay', { body: { ...form, ...change } })).status;
  // Refused attempts must not use up the request: the right form still succeeds after these two.
  expect(await send({ srNumber: 'SR1' })).toBe(409);
  expect(await send({ accountNumber: '4000400002' })).toBe(409);
  // The calls run one after the other, so the first ends the request and the second finds none
  // open.
  expect([await send(), await send()]).toEqual([200, 409]);
});
