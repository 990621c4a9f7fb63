/*
 * Tries out who may hold a number or a device, for how long, and for whose line. Numbers are
 * reserved through the route by send, while device units are locked on the stock directly. Orders
 * are opened by Aina, and other customers try to reach what is hers.
 */
import { openOperator } from '../testing/customer';

const identity = { IdValue: '900101-14-5678' };
const lucky = '01152028888';

function open() {
  const { operator, as } = openOperator();
  const aina = as('aina');
  return {
    operator,
    as,
    // Each call opens a transaction of its own, so two orders of one customer can compete for the
    // same number.
    order: async (): Promise<string> =>
      (await aina('checkCopValidity', { body: identity })).body.Response.TransactionID,
    // Gives the status text, or the HTTP status when the request was refused, such as 403.
    async send(SessionID: string, MSISDN: string, OperationType = 'RESERVE', person = 'aina') {
      const body = { SessionID, MSISDN, OperationType };
      const answer = await as(person)('reserve5gSuppLinesAvailableNumber', { body });
      return answer.body.response?.Status ?? answer.status;
    },
  };
}

test('a number is held for one order, of its own customer, until it is released or its time is over', async () => {
  const { operator, order, send } = open();
  const [first, second] = [await order(), await order()];
  expect(await send(first, lucky)).toBe('Item is Locked');
  expect(await send(first, lucky, 'UNRESERVE', 'ravi')).toBe(403);
  // The second order does not hold the number, so its release changes nothing, as the next line
  // shows.
  await send(second, lucky, 'UNRESERVE');
  expect(await send(second, lucky)).toBe('Item is Unlocked');
  expect(operator.mobile.numbers.search('8888', 0, 10).numbers).not.toContain(lucky);

  await send(first, lucky, 'UNRESERVE');
  // A lock made from now on ends at the moment it is made, and a lock counts only while its end
  // lies ahead. Both orders can therefore lock the number in turn.
  operator.settings.lockMs = 0;
  expect(await send(second, lucky)).toBe('Item is Locked');
  expect(await send(first, lucky)).toBe('Item is Locked');
});

test('an order locks no more numbers than its group has room for', async () => {
  const { operator, order, send } = open();
  const id = await order();
  const { numbers = [] } = operator.mobile.numbers.search('', 0, 4);
  const answers = [];
  // Sends the first number once more at the end. The fourth is refused because the group has room
  // for three, but the fifth request asks for one that the order already holds and takes no more
  // room.
  for (const number of [...numbers, ...numbers.slice(0, 1)]) answers.push(await send(id, number));
  expect(answers.map((answer) => answer === 'Item is Locked')).toEqual([true, true, true, false, true]);
});

test('the last unit of a device goes to one order', async () => {
  const { operator, order } = open();
  const { stock, transactions } = operator.mobile;
  await Promise.all([order(), order()]);
  const [first, second] = transactions.all;
  if (!first || !second) throw new Error('No transactions were opened');
  const sku = 'SKU-DV2006';
  // There is one unit. The first order may lock it again, as its own lock does not count against
  // it, but the second may not.
  expect([stock.lock(first, sku), stock.lock(first, sku), stock.lock(second, sku)]).toEqual([true, true, false]);
  stock.release(first);
  expect([stock.amountOf(sku), stock.lock(second, sku)]).toEqual([1, true]);
  // Taking it lowers the stock itself, where a lock only kept it from others.
  stock.take(second, sku);
  expect([stock.amountOf(sku), stock.lock(first, sku)]).toEqual([0, false]);
});

test("nothing is offered, opened or removed for somebody else's line", async () => {
  const { as } = open();
  const ravi = as('ravi');
  const offers = await ravi('request5GPlansRetrieve', { body: { msisdn: '0123456789' } });
  // Offers for a line of somebody else are an empty list, not a refusal.
  expect(offers.body.response.PrimaryPlans).toEqual([]);
  expect((await ravi('checkDeviceAddOnValidity', { body: identity })).status).toBe(403);
  const device = { SubscriberId: 'SUB0198877665', MSISDN: '0198877665', OfferingInstId: 'DV2001-1' };
  expect((await ravi('removeDeviceSoftBundle', { body: device })).status).toBe(403);
  // The request is answered, but without a transaction nothing can be ordered for the line.
  const linked = await as('aina')('checkRodiCopValidity', { body: { ...identity, ServiceId: '0112233445' } });
  expect(linked.body.Response).not.toHaveProperty('TransactionID');
});
