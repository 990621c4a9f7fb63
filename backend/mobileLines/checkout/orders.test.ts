/*
 * Buys devices through the operator's routes, from the opening of a transaction to the order
 * itself. The helper begin opens one transaction for Aina, and its functions send that id with
 * each request. A purchase goes through lock, CS, RP, DEL and FO, then payment, then order, and
 * the tests break this chain at different points.
 */
import type { EndpointKey } from '@/config/backEnd/endpoints';
import { openOperator } from '../../testing/customer';

const IdValue = '900101-14-5678';
const line = { MSISDN: '0123456789', SubscriberId: 'SUB0123456789' };
/**
 * Amounts here are in ringgit, while startPayment takes cents: 1099 here is 1099_00 there.
 */
const cartOf = (skuCode: string, TotalAmount: number, MSISDN = line.MSISDN) => ({
  CartDetails: [{ MSISDN, skuCode, Payment: [{ TotalAmount }] }],
});
/**
 * Empty billing details are enough, as the step asks only that the object is there.
 */
const profile = { ProfileDetails: { PersonalDetails: { CustomerName: 'Aina' }, BillingDetails: {} } };
const deliveryTo = (DeliveryPostcode: string) => {
  const town = { DeliveryCity: 'Ipoh', DeliveryState: 'PERAK', DeliveryPostcode };
  const DeliveryAddress = { ...town, DeliveryAddress1: '1 Jalan Besar', DeliveryMobileNo: '0123456789' };
  return { DeliveryDetails: { DoorstepDelivery: { DeliveryAddress } } };
};

/** Aina has begun to buy a device. Each request resolves to whether it was taken. */
async function begin() {
  const { operator, as } = openOperator();
  const { TransactionID } = (await as('aina')('checkDeviceAddOnValidity', { body: { IdValue } })).body.Response;
  // A refusal without a Status counts as false too, so a false does not tell which check said no.
  // Another person still sends Aina's TransactionID.
  const isTaken = async (key: EndpointKey, body: object, person = 'aina') =>
    (await as(person)(key, { body: { TransactionID, ...body } })).body.Status?.Type === 'OK';
  const save = (LastStep: string, details: object) =>
    isTaken('updateQuasorTransactionRecordV2', { IdValue, OperationType: 'UPDATE', LastStep, ...details });
  return {
    operator,
    isTaken,
    save,
    // The order of the steps matters: a new cart clears the delivery, and the delivery needs cart
    // and profile. On a first fill the yes to FO shows that the steps before it were saved, since
    // FO needs a delivery.
    async fill(skuCode: string, total: number) {
      await as('aina')('lockDeviceSoftBundle', { query: { TransactionID, skuCode } });
      await save('CS', cartOf(skuCode, total));
      await save('RP', profile);
      await save('DEL', deliveryTo('30000'));
      expect(await save('FO', { Status: '1' })).toBe(true);
    },
    /** Opens the gateway's page; what it gives back pays there. */
    startPayment(cents: number) {
      const payer = { id: 'aina', name: '', email: '' };
      // The amount is fixed here, and orderReference is what ties the payment to the order.
      const payment = operator.payments.create({
        gateway: 'vemu',
        flow: 'order',
        payer,
        lines: [{ cents }],
        returnUrl: '',
        orderReference: TransactionID,
      });
      // Paying is left to the caller, so a test can change the cart between the opening of the
      // page and the payment.
      return () => operator.payments.end(payment, 'SUCCESSFUL');
    },
  };
}

test('a step is refused at another price, for a line of somebody else, too early, and beyond the courier', async () => {
  const { save } = await begin();
  // The device costs 899 with 200 upfront, so 1099 is the right total and 899 alone is not.
  expect(await save('CS', cartOf('SKU-DV2001', 899))).toBe(false);
  expect(await save('CS', cartOf('SKU-DV2001', 1099, '0112233445'))).toBe(false);
  expect(await save('CS', cartOf('SKU-DV2001', 1099))).toBe(true);
  // Too early, because no profile has been saved yet.
  expect(await save('DEL', deliveryTo('30000'))).toBe(false);
  await save('RP', profile);
  expect(await save('DEL', deliveryTo('99999'))).toBe(false);
  expect(await save('DEL', deliveryTo('30000'))).toBe(true);
});

test('a device is added only when it is paid, only by its buyer, and once', async () => {
  const { operator, isTaken, save, fill, startPayment } = await begin();
  const order = (person?: string) => isTaken('addDeviceSoftBundle', { ...line, OfferingId: 'DV2001' }, person);
  await fill('SKU-DV2001', 1099);
  expect(await order()).toBe(false);

  startPayment(1099_00)();
  // The order is paid but not yet placed, and that is enough to lock its cart.
  expect(await save('CS', cartOf('SKU-DV2005', 2399))).toBe(false);
  // The calls run one after another: a stranger is refused, the buyer gets the device, and the
  // repeat gets the same yes.
  expect([await order('maju'), await order(), await order()]).toEqual([false, true, true]);
  const service = operator.accounts
    .flatMap(({ services }) => services)
    .find(({ ServiceID }) => ServiceID === line.MSISDN);
  expect(service?.SubscribedDeviceAddOn).toHaveLength(1);
  // There were six units at the start, so two yeses took only one.
  expect(operator.mobile.stock.amountOf('SKU-DV2001')).toBe(5);
  expect(operator.activities.mobileOrders.filter(({ reference }) => reference.startsWith('MT'))).toMatchObject([
    { lines: [{ MSISDN: line.MSISDN }], details: { PaymentDetails: { PaymentAmount: '1099.00' } } },
  ]);
});

test('a payment that was begun for a cheaper device does not buy a dearer one', async () => {
  const { isTaken, fill, startPayment } = await begin();
  await fill('SKU-DV2007', 150);
  const pay = startPayment(150_00);
  // Allowed because the first payment is still open; once it ends, its 15000 cents are held
  // against a cart of 239900.
  await fill('SKU-DV2005', 2399);
  pay();
  expect(await isTaken('addDeviceSoftBundle', { ...line, OfferingId: 'DV2005' })).toBe(false);
});
