/*
 * Puts the change-of-plan routes through whole requests, made as the customer `aina`. Each test
 * opens its own operator and keeps one `ask` throughout, because open orders and the count of
 * wishes build up from step to step; moving a step changes what the later ones get.
 */
import { openOperator } from '../testing/customer';

const of = (account: string, plan = '') => ({ query: { encryptedBillingAccountNo: account, newPlanId: plan } });

test('a plan without a visit is ordered once; then the account has an open order', async () => {
  const ask = openOperator().as('aina');
  // PLAN-500 needs no visit and gives 202; PLAN-1000, the plan of 1 Gbps, needs one and gives 200
  // with the reason.
  expect((await ask('getTruckRollStatus', of('1000100001', 'PLAN-500'))).status).toBe(202);
  expect((await ask('getTruckRollStatus', of('1000100001', 'PLAN-1000'))).status).toBe(200);
  expect((await ask('checkEligibleChangePlan', of('1000100001'))).status).toBe(200);
  expect((await ask('checkEligibleChangePlan', of('1000100002'))).body.status.errors[0].code).toBe('OPEN_ORDER');

  const customers = (await ask('getAddonServices', { query: { category: 'zr' } })).body.response;
  const { serviceId, encryptedBillingAccountNo, customerAccountNo, contactId, name, contactNo, deliveryAddress } =
    customers[0];
  // Five of the nine required fields are still absent, so this is refused before the plan is even
  // looked up.
  const order = { serviceId, newPlanId: 'PLAN-500', newPlanName: 'zelvo Home 500Mbps', encryptedBillingAccountNo };
  expect((await ask('submitOrderableChangePlan', { body: order })).status).toBe(400);
  const whole = {
    ...order,
    accountId: customerAccountNo,
    addressId: deliveryAddress.addressId,
    contactId,
    customerName: name,
    mobileNumber: contactNo,
  };
  // Refused because of the visit, and before `openOrder` is set, so the same order with PLAN-500
  // can still succeed on the next line.
  expect((await ask('submitOrderableChangePlan', { body: { ...whole, newPlanId: 'PLAN-1000' } })).status).toBe(400);
  expect((await ask('submitOrderableChangePlan', { body: whole })).body.orderId).toBeTruthy();
  expect((await ask('submitOrderableChangePlan', { body: whole })).body.status.errors[0].message).toMatch(
    'Existing Order',
  );
  expect((await ask('checkEligibleChangePlan', of(encryptedBillingAccountNo))).status).toBe(400);
});

test('the fourth wish of a day gets only a message', async () => {
  const ask = openOperator().as('aina');
  const body = { serviceIdentifier: 'aina.rahman@zelvo', productTo: 'PLAN-100' };
  const wish = async () => Object.keys((await ask('requestChangePlanCreateOder', { body })).body);
  // Both kinds of answer are successes, so the test tells them apart by their keys and not by a
  // status.
  expect([await wish(), await wish(), await wish(), await wish()].flat()).toEqual([
    'FrelId',
    'FrelId',
    'FrelId',
    'Message',
  ]);
});
