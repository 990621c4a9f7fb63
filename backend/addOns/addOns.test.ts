/*
 * Plays through orders for add-ons by sending requests as a customer and reading the answers. Each
 * test opens an operator of its own, so allowances, reservations and bookings do not carry over.
 * Within a test the order of the steps matters, because each one builds on the state the last has
 * left. Time is moved by replacing the clock, not by waiting.
 */
import { encryptNumber } from '../accounts/accounts';
import { openOperator } from '../testing/customer';

const HOME = '1000100001';

async function openShop() {
  const { operator, as } = openOperator();
  const ask = as('aina');
  const [home] = (await ask('getAddonServices', { query: { category: 'mesh' } })).body.response;
  // Sends an order that is valid for the home account, apart from what the extra fields replace.
  const order = async (category: string, partnerId: string, more: object = {}) => {
    const { body } = await ask('submitMeshZpbOrder', {
      body: {
        billingAccountNo: home.encryptedBillingAccountNo,
        accountNo: home.customerAccountNo,
        addressId: home.deliveryAddress.addressId,
        totalQuantity: 1,
        contactNo: '0198765432',
        category,
        partnerId,
        ...more,
      },
    });
    // A success gives its status and a refusal its first message, so a test can compare either
    // with one string.
    return body.response?.Status ?? body.status.errors[0].message;
  };
  const left = async (category: string) =>
    (await ask('getAddonEligible', { query: { category, billingAccountNo: HOME } })).body.response.count;
  return { operator, ask, order, left };
}

/**
 * The clock stands still at the new time. A second call would add to the time already set.
 */
const later = (ms: number) => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);
afterEach(() => jest.restoreAllMocks());

test('an order stays open for a while, uses up its allowance, and is then subscribed at the price of the catalogue', async () => {
  const { ask, order, left } = await openShop();
  const openOrder = () =>
    ask('getAddonOpenOrder', { query: { billingAccountNo: encryptNumber(HOME), category: 'NA' } });
  const subscribed = async () =>
    (await ask('subscribedAddons', { query: { billingAccountNo: HOME } })).body.response.subscribeAddon;

  expect(await order('mesh', 'MESH-M9', { totalQuantity: 3 })).toBe('Wrong quantity');
  expect(await order('mesh', 'MESH-M9', { addressId: 'AD1' })).toBe('Unknown address');
  // The commitment of 1 sent here has no effect on the price: two units at RM 15 show up below as
  // RM 30.00 a month.
  expect(await order('mesh', 'MESH-M9', { totalQuantity: 2, monthlyCommitment: 1 })).toBe('SUCCESS');
  // An open order blocks the whole account, not just its own kind.
  expect(await order('zpb', 'BOX')).toBe('Account Has Pending Order');
  expect((await openOrder()).body.status.errors[0].code).toBe('MS-ORD-3');
  // The new device is not among the subscriptions while its order is open.
  expect(await subscribed()).toHaveLength(2);
  // Both kinds of mesh draw on one allowance of two, so two units bring both to 0. The box has its
  // own allowance and keeps 1.
  expect([await left('mesh'), await left('Mesh WiFi 6'), await left('zpb')]).toEqual([0, 0, 1]);

  // This has to exceed the time an order stays open. No timer completes it: that happens when a
  // later request settles the orders.
  later(61_000);
  const listed = (await ask('getQuasorActivityTracking', { query: { category: 'SMARTDEVICE' } })).body;
  expect(JSON.stringify(listed)).toContain('"title":"Deco M9 Plus","status":"Completed"');
  expect((await subscribed()).at(-1)).toMatchObject({ name: 'Deco M9 Plus', quantity: 2, monthlyCharge: 'RM 30.00' });
  expect((await openOrder()).body.response).toEqual({ violateBusinessRule: false });
  // Completing the order does not give the allowance back.
  expect(await order('mesh', 'MESH-M4')).toBe('This account may not have this add-on');
});

test('a smart device needs a live reservation and a verified number, and leaves the stock', async () => {
  const { operator, ask, order } = await openShop();
  const reserve = async (itemSKU: string) =>
    (await ask('reserveSmartDeviceStock', { body: { itemLineID: HOME, itemSKU } })).body.response;
  const stock = async () => (await ask('checkSmartDeviceStock', { query: { itemSku: 'TV-43' } })).body.response;

  expect(await reserve('TAB-11-12')).toBeUndefined();
  // A reservation counts only for the device it was made for.
  expect(await order('smartdevice', 'TV-43', await reserve('TV-60'))).toBe('The device is not reserved');
  const expired = await reserve('TV-43');
  // The next reservation is made at this later time and is therefore live.
  later(11 * 60_000);
  expect(await order('smartdevice', 'TV-43', expired)).toBe('The device is not reserved');

  const both = { ...(await reserve('TV-43')), totalQuantity: 2 };
  expect(await order('smartdevice', 'TV-43', both)).toBe('The number is not verified');
  // The proven number is the contact number of the order with a 6 in front.
  operator.homeSignUps.prove(operator.personOf('aina') as never, '60198765432');
  expect(await stock()).toBe('Low Stock');
  // The same reservation is used again, so the refusal above has not spent it.
  expect(await order('smartdevice', 'TV-43', both)).toBe('SUCCESS');
  expect(await stock()).toBe('Out of Stock');
});

test('Mesh WiFi 6 is ordered with the last appointment that was booked for its order', async () => {
  const { operator, ask, order } = await openShop();
  const slots = await ask('retrieveAddonAppointmentSlots', { body: { servicePointId: `SP${HOME}` } });
  // The order number is handed out with the slots, before there is an order, and ties the bookings
  // to it.
  const { OrderId: orderNumber, GetAppointmentSlots: offered } = slots.body.Response.Response.OrderReviewResponse;
  const book = async (index: number) => {
    const { AppointmentId: appointmentId, SlotStart: slotStart } = offered.AppointmentSlot.at(index);
    const body = { assetId: `SP${HOME}`, serviceRegion: offered.RNORegion, orderNumber, appointmentId, slotStart };
    return (await ask('createAddonAppointment', { body })).body.Response?.ReplyHeader.activityId;
  };
  const orderWith = (activityId?: string) =>
    order('MESH WIFI 6', 'MESH-X60', { frontendOrderId: orderNumber, activityId });

  // The last slot on offer can not be booked, which shows as a missing activity id.
  expect(await book(-1)).toBeUndefined();
  expect(await orderWith()).toBe('The installation has no appointment');
  // The bookings run one after the other, so the second replaces the first and only its id is
  // accepted.
  const [first, second] = [await book(0), await book(3)];
  expect(await orderWith(first)).toBe('The installation has no appointment');
  expect(await orderWith(second)).toBe('SUCCESS');
  const start = operator.activities.homeOrders.at(-1)?.appointment?.start;
  expect(start?.format('MM/DD/YYYY HH:mm:ss')).toBe(offered.AppointmentSlot[3].SlotStart);
  // Once the order is placed, its appointment can not be booked again.
  const again = await ask('createAddonAppointment', { body: { assetId: `SP${HOME}`, orderNumber } });
  expect(again.body.status.errors[0].message).toBe('Account Has Pending Order');
});
