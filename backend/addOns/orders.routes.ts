/*
 * Takes orders for add-on devices, shows them among the activities and finally puts the device
 * into the home. submitMeshZpbOrder finds the device in the catalogue, has faultOf check the
 * order, lists it as an installation or a delivery, and counts the units. What marks the order as
 * done travels as a function: the listing returns it, and the callback given to addOns.place runs
 * it before subscribe. Mesh devices need a booked visit beforehand, smart ones a live reservation
 * and a proven number.
 */
import dayjs from 'dayjs';

import { patterns } from '@/utils/dates';
import { toPriceFormat } from '@/utils/price';
import type { Account } from '../accounts/accounts';
import { homeOf } from '../accounts/homes';
import { onOwnAccount } from '../accounts/onAccount';
import { type DeviceOrder, homeOrder, homeStep } from '../activity/activities';
import { ok, refuse } from '../core/answers';
import type { Operator } from '../operator';
import type { RouteContext, Routes } from '../types';
import { catalogue, type Device, isPaidOnce, isSmart, type Kind, kindOf, toAddonDevice } from './devices';

const MOST_UNITS = 2;

/** Prices and terms are those of the catalogue, whatever the app names. */
interface Order {
  account: Account;
  kind: Kind;
  device: Device;
  quantity: number;
}

/** Why an order can't be taken. */
function faultOf({ account, kind, device, quantity }: Order, { body, person, operator }: RouteContext) {
  const { addOns, homeSignUps } = operator;
  const { eligibility, count } = addOns.eligibility(account, kind);
  if (!eligibility) return 'This account may not have this add-on';
  // With a count of 5 the limit is 2, with a count of 1 it is 1, and a count of 0 refuses every
  // quantity. A quantity sent as text fails the integer test.
  if (!Number.isInteger(quantity) || quantity < 1 || quantity > Math.min(count, MOST_UNITS)) return 'Wrong quantity';
  if (body.accountNo !== account.customer.number) return 'The bill is not of this customer account';
  const isAtHome = body.addressId === account.services[0]?.addressId;
  // An address other than that of the first service must have been registered through
  // submitMeshZpbAddress by the same person.
  if (!isAtHome && addOns.addresses.get(body.addressId) !== person.id) return 'Unknown address';

  if (kind === 'MESH6') {
    const { orderNumber, appointment } = addOns.installations.get(account) ?? {};
    // For mesh devices frontendOrderId carries the order number that came with the list of slots,
    // and activityId the one from the booking.
    const isBooked = appointment && appointment.activityId === body.activityId && orderNumber === body.frontendOrderId;
    return isBooked && isAtHome ? undefined : 'The installation has no appointment';
  }
  if (!isSmart(kind)) return undefined;
  // A lapsed reservation reads like none: sku is then undefined, differs from that of the device,
  // and the order is refused.
  const { sku, reservationNo, frontendOrderId } = addOns.stock.reservationOf(account) ?? {};
  if (sku !== device.sku || reservationNo !== body.reservationNo || frontendOrderId !== body.frontendOrderId) {
    return 'The device is not reserved';
  }
  // The account's own reservation doesn't count against it. Of 2 units kept, 2 are free to the
  // holder of a reservation, but only 1 if another account has the second reserved.
  if (addOns.stock.freeUnits(sku, account) < quantity) return 'Not enough in stock';
  return homeSignUps.hasProven(person, String(body.contactNo)) ? undefined : 'The number is not verified';
}

// The two ways in which an order stands among the activities. Each gives what marks it as done.

function listInstallation({ account, device }: Order, reference: string, { addOns, activities }: Operator) {
  const { orderNumber = '', appointment } = addOns.installations.get(account) ?? {};
  // The visit is used up by this order, so a further one needs a new list of slots and a new
  // booking. The entry has to be read before this.
  addOns.installations.delete(account);
  const order = homeOrder({
    person: account.customer.person ?? '',
    reference,
    orderNumber,
    type: 'Modify',
    plan: account.services[0]?.ProdPromName ?? '',
    address: account.address,
    serviceId: account.services[0]?.ServiceID,
    addOns: [device.displayName],
    appointment,
    steps: [homeStep('Installation Scheduled'), homeStep('Order Submitted')],
  });
  activities.homeOrders.push(order);
  // Steps stand newest first, hence unshift; the two above are written in the same order.
  return () => void order.steps.unshift(homeStep('Activated'));
}

function listDelivery({ account, device }: Order, reference: string, operator: Operator) {
  const trackingNo = `CX${reference}MY`;
  // The order number comes from the reservation, so this must run before stock.take, which deletes
  // it.
  const order: DeviceOrder = {
    person: account.customer.person ?? '',
    reference: `1-${reference}`,
    orderNumber: operator.addOns.stock.reservationOf(account)?.frontendOrderId ?? operator.newReference('GV'),
    crmOrderId: reference,
    created: dayjs(),
    device: { deviceName: device.displayName, paymentPeriod: isPaidOnce(device) ? 1 : device.term, warrantyPeriod: 12 },
    courier: { name: 'Cepat Express', page: operator.atSite(`/sites/default/files/courier/${trackingNo}.pdf`) },
    tracking: [],
  };
  const track = (trackingStatus: string, trackingDesc: string) => {
    const trackingDate = dayjs().format('DD MMM YYYY hh:mm A');
    // Rows are appended, oldest first, and numbered from 1: 'Created' gets row 1, 'Delivered' row
    // 2. Each takes the time at which track is called.
    order.tracking.push({ rowNo: order.tracking.length + 1, trackingNo, trackingStatus, trackingDesc, trackingDate });
  };
  track('Created', 'The sender has announced your parcel.');
  operator.activities.deviceOrders.push(order);
  return () => track('Delivered', 'Your parcel has been received.');
}

/** Puts a device among the add-ons of its account. */
export function subscribe({ account, kind, device, quantity }: Order, { atSite }: Operator): void {
  // Also called for the free box of a TV pack, so nothing here may rely on a listed order. The
  // charge is for all units together: two at 30 a month make 60.
  const sold = toAddonDevice(kind, device, atSite);
  homeOf(account).subscribed.subscribeAddon.push({
    category: kind === 'MESH6' ? 'MESH' : kind,
    name: device.displayName,
    quantity,
    monthlyCharge: `RM ${toPriceFormat(Number(sold.monthlyCommitment) * quantity)}`,
    addonDate: dayjs().format(patterns.date),
    contractTerm: isPaidOnce(device) ? 'None' : `${device.term} months`,
    deviceImage: sold.deviceImage,
    deviceSummary: device.summary,
    productDetails: device.features,
    deviceSpec: sold.deviceSpec ?? '',
    faqLink: sold.campaignFaqLink ?? '',
    tncLink: sold.campaignTncLink ?? '',
    warrantyPolicy: sold.warrantyPolicy ?? '',
  });
}

const addressFields = ['addressType', 'unitNo', 'streetName', 'city', 'postcode', 'state'];

/** The orders for devices that are added to a home. */
export const addOnOrderRoutes: Routes = {
  submitMeshZpbAddress({ body, person, operator }) {
    // An empty text counts as missing, and only the first missing field is named.
    const missing = addressFields.find((field) => !body[field]);
    if (missing) return refuse(400, `${missing} is missing`);
    const addressId = operator.newReference('AD');
    // Only the owner is kept, not the address itself; faultOf compares no more than that.
    operator.addOns.addresses.set(addressId, person.id);
    return ok({ addressId });
  },

  submitMeshZpbOrder: onOwnAccount(
    ({ body }) => body.billingAccountNo,
    ({ account }, context) => {
      const { body, operator } = context;
      if (account.openOrder || operator.addOns.hasOpenOrder(account)) return refuse(409, 'Account Has Pending Order');
      const kind = kindOf(body.category);
      const device = kind && catalogue[kind].find(({ sku }) => sku === body.partnerId);
      if (!kind || !device) return refuse(404, 'No such device');
      const order = { account, kind, device, quantity: body.totalQuantity };
      const fault = faultOf(order, context);
      if (fault) return refuse(400, fault);

      const OrderNo = operator.newReference('AO');
      // Listing comes before stock.take, as listDelivery still reads the reservation. The activity
      // can be seen at once, while finish waits for the callback below.
      const finish = (kind === 'MESH6' ? listInstallation : listDelivery)(order, OrderNo, operator);
      if (isSmart(kind)) operator.addOns.stock.take(account, device.sku, order.quantity);
      operator.addOns.countUnits(account, kind, order.quantity);
      // Stock and units are counted right away, so they are taken even while the order is open.
      // The home gets the device only when this callback runs.
      operator.addOns.place(account, () => {
        finish();
        subscribe(order, operator);
      });
      return ok({ Status: 'SUCCESS', OrderNo });
    },
  ),
};
