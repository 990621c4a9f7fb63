/*
 * Tests the orders for SIM cards and add-ons through the routes, as demo customers of a freshly
 * opened operator. The helper makes a valid SIM order, and each case spoils one thing in it.
 */
import { openOperator } from '../../testing/customer';

const addressInfo = { addr2: 'Jalan Raja', addr7: 'Ipoh', addr8: '1008', postalCode: '30000' };

/**
 * The service number carries a leading 6 and the subscriber id the prefix SUB, both made from the
 * same line number, so that they agree unless a test overrides one.
 */
const simOrder = (line: string, amount = '1000') => ({
  subscriberId: `SUB${line}`,
  serviceNumber: `6${line}`,
  changeSubsIdentitys: { reasonCode: 'SR01' },
  orderInfo: { deliveryInfo: { shippingInfo: { addressInfo } }, feeItemInfo: { feeItem: { amount } } },
});

// The steps share one operator, so their order matters: the refused orders come first and must
// leave nothing behind, or the valid one would not get its 200.
test("a SIM card is only for the owner's active line, at the operator's fee, and one at a time", async () => {
  const { operator, as } = openOperator();
  const order = async (person: string, body: object) =>
    (await as(person)('submitSimCardReplacementOrder', { body })).status;

  expect(await order('ravi', simOrder('0126655447'))).toBe(403);
  expect(await order('aina', { ...simOrder('0126655447'), serviceNumber: '60123456789' })).toBe(403);
  // This line passes the check of ownership, so the refusal is a 400 and not a 403.
  expect(await order('aina', simOrder('0127788990'))).toBe(400);
  expect(await order('aina', simOrder('0126655447', '1'))).toBe(400);
  expect(await order('aina', simOrder('0126655447'))).toBe(200);
  expect(await order('aina', simOrder('0126655447'))).toBe(400);
  // The orders are kept by the line's number without the leading 6.
  expect([...operator.mobile.simOrders.keys()]).toEqual(['0126655447']);
});

test.each([
  ['its price', 'aina', {}, true],
  ['another price', 'aina', { OfferingPrice: 1 }, false],
  ['the line of somebody else', 'ravi', {}, false],
  [
    'a group that the line is not in',
    'aina',
    { OfferingId: 'AO1220', OfferingPrice: 20, GroupId: 'G4000400001' },
    false,
  ],
])('an add-on ordered for %s', async (_what, person, change, isBought) => {
  const order = {
    SubscriberId: 'SUB0126655447',
    BillingAccountNo: '4000400001',
    OfferingId: 'AO1010',
    OfferingPrice: 10,
  };
  const { body } = await openOperator().as(person)('requestBuy5gQuasorTopupServices', {
    body: { ...order, ...change },
  });
  // A declined add-on is answered as OK with a message, so the test looks at the response and not
  // at the status.
  expect(body.response === 'Success').toBe(isBought);
});
