/*
 * Drives the sign-up through its routes, from the customer check to the order, and looks at the
 * operator's state between requests. `begin` opens an operator for each test, with a transaction
 * and a reserved number, and `fill` brings that draft to its final step. The tests build on what
 * earlier requests left behind, so the order of their calls matters.
 */
import type { EndpointKey } from '@/config/backEnd/endpoints';
import { returnAddress } from '@/config/payments/payments';
import { openOperator } from '../testing/customer';

const IdValue = '900101-14-5678';
const MSISDN = '01152001037';
/**
 * The fee has to agree with the plan: the first refused cart below differs from this line only in
 * its fee of 1.
 */
const line = { RegistrationType: 1, MSISDN, LineType: null, ProductCode: 'LBSP0C12UQ00HA', MonthlyFee: 69 };
const DeliveryAddress = {
  ...{ DeliveryAddress1: '1 Jalan Besar', DeliveryCity: 'Ipoh', DeliveryState: 'PERAK' },
  ...{ DeliveryPostcode: '30000', DeliveryMobileNo: '0123456789' },
};

/** Aina has passed the check and holds a number. Each request resolves to whether it was taken. */
async function begin() {
  const { operator, as } = openOperator();
  const check = async () => (await as('aina')('validateQuasorOstraCustomer', { body: { IdValue } })).body.Response;
  // Kept for the whole test, as `send` puts it into the body of each request unless the given body
  // names its own.
  const { TransactionID } = await check();
  const send = async (key: EndpointKey, body: object = {}, person = 'aina') =>
    (await as(person)(key, { body: { TransactionID, ...body } })).body;
  // Anything without a `Status.Type` of 'OK' counts as not taken, including failures that come in
  // another envelope.
  const isTaken = async (...request: Parameters<typeof send>) => (await send(...request)).Status?.Type === 'OK';
  // The `Status` of 1 matters for 'FO', which without a status is read as a rating.
  const save = (LastStep: string, details: object) =>
    isTaken('updateQuasorTransactionRecord', { IdValue, OperationType: 'UPDATE', LastStep, Status: 1, ...details });
  // A cart is refused unless the transaction holds its new numbers, so this comes before any save.
  await send('reserveQuasorOstraNumber', { MSISDN, OperationType: 'RESERVE', SessionID: TransactionID });

  // The steps depend on each other: delivery needs cart and customer, and the final step needs
  // delivery. Checking the last answer therefore covers them all.
  async function fill() {
    await save('CS', { CartDetails: [line] });
    const PersonalDetails = { CustomerName: 'Aina', PrimaryIdValue: IdValue };
    await save('RP', { ProfileDetails: { PersonalDetails, BillingDetails: { AddressLine1: '1 Jalan Besar' } } });
    await save('DEL', { DeliveryDetails: { DeliveryMethod: 1, DoorstepDelivery: { DeliveryAddress } } });
    expect(await save('FO', {})).toBe(true);
  }
  const startPayment = () =>
    send('requestQuasorCreatedetailsOstra', { URL: returnAddress, orderTrxRefId: TransactionID });
  return { operator, TransactionID, check, send, isTaken, save, fill, startPayment };
}

// Gives the real clock back after the test that replaces `Date.now`.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['at a price of its own', [{ ...line, MonthlyFee: 1 }]],
  ['with a number that it does not hold', [{ ...line, MSISDN: '01152011348' }]],
  ['with a number twice', [line, line]],
  ['with a business plan', [{ ...line, ProductCode: 'LBSSBIZ00089', MonthlyFee: 89 }]],
  [
    'that changes the plan of a linked line',
    [{ RegistrationType: 2, MSISDN: '0112233445', ProductCode: 'LBSSDEV00099-P', MonthlyFee: 99, DevicePrice: 899 }],
  ],
])('a cart %s is refused', async (_, CartDetails) => {
  const { save } = await begin();
  // The bad cart is sent first and the good one after it, which shows that a refusal leaves the
  // draft usable.
  expect([await save('CS', { CartDetails }), await save('CS', { CartDetails: [line] })]).toEqual([false, true]);
});

test('a paid order is its owner’s alone, takes no other cart, and counts once', async () => {
  const { operator, TransactionID, check, isTaken, save, fill, startPayment } = await begin();
  await fill();
  // An order that is final but not paid is still unfinished, so the check names it again.
  expect((await check()).TransactionID).toBe(TransactionID);
  await startPayment();
  // Stands in for the outcome of the payment; without it the order would not count as paid.
  for (const payment of operator.payments.all) operator.payments.end(payment, 'SUCCESSFUL');

  expect(await save('CS', { CartDetails: [line] })).toBe(false);
  expect(await isTaken('createQuasorMobileOrder', {}, 'ravi')).toBe(false);
  expect([await isTaken('createQuasorMobileOrder'), await isTaken('createQuasorMobileOrder')]).toEqual([true, true]);
  // The second order above got a yes but took nothing: 24 numbers are free, one fewer than the 25
  // that the cancelled draft leaves.
  expect([(await check()).TotalAvailableLines, operator.mobile.numbers.search('', 0, 30).total]).toEqual([4, 24]);
});

test('an order is not paid for once its number has run out', async () => {
  const { fill, startPayment } = await begin();
  await fill();
  // One hour and one millisecond ahead. A spy still calls the real function until it is given a
  // value, so the argument reads the true time; afterwards the clock stands still.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_001);
  expect((await startPayment()).status.errors[0].message).toBe('Locked MSISDN is expired');
});

test('numbers that were left behind keep no other from being reserved, and at most five are held', async () => {
  const { operator, TransactionID: SessionID, send } = await begin();
  const free = () => operator.mobile.numbers.search('', 0, 30).numbers ?? [];
  // With the number from `begin` that makes seven reservations. Five are held, so the two oldest
  // are free again, and 20 of 25 can be found.
  for (const number of free().slice(0, 6)) {
    const { response } = await send('reserveQuasorOstraNumber', {
      MSISDN: number,
      OperationType: 'RESERVE',
      SessionID,
    });
    expect(response.Status).toBe('Item is Locked');
  }
  expect([free().length, free()[0]]).toEqual([20, MSISDN]);
});

test('a cancelled draft gives its number back, and the next check begins anew', async () => {
  const { operator, TransactionID, check, send, fill } = await begin();
  await fill();
  await send('updateQuasorTransactionRecord', { OperationType: 'CANCEL', Status: '15' });
  // The final step had registered an order for payment, and cancelling has to remove that as well
  // as the hold on the number.
  expect([operator.mobile.numbers.search('', 0, 30).total, operator.payments.orders.size]).toEqual([25, 0]);
  expect((await check()).TransactionID).not.toBe(TransactionID);
});
