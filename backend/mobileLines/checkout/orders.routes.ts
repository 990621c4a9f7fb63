/*
 * Turns a saved checkout into an order for an existing customer, and keeps a device for it
 * meanwhile. Every route goes through onOrder, which finds the caller's transaction of the right
 * kind. The placing routes then hand it to place, which checks the saved cart, the locks, the room
 * and the payment before it changes anything. After the last check it closes the transaction,
 * delivers to the line and lists the order, so a repeat finds it closed and stops early.
 */
import { member } from '../../accounts/services';
import { toDeliveryInfo } from '../../activity/activities';
import { capitalOk, capitalRefuse, plain, refuse } from '../../core/answers';
import { totalCents } from '../../payments/payments';
import type { GatewayAnswer, RouteContext, Routes } from '../../types';
import { contractFor } from '../devices';
import { listOrder } from '../tracking';
import type { Transaction } from '../transactions';
import { centsOf, hasRoomForDevice, hasRoomForMembers, isStillHeld } from './carts';
import type { Cart } from './checkout';
import { type Order, onOrder } from './onOrder';

/** An order holds one device: a new lock takes the place of the last. */
const lockDevice = (kind: Transaction['kind']) =>
  onOrder(
    [kind],
    ({ query }) => query.TransactionID,
    ({ transaction }, { operator: { mobile }, query: { skuCode = '' } }) => {
      // Runs before the new lock, so a 409 leaves the order with no device at all, not with its
      // former one.
      mobile.stock.release(transaction);
      return mobile.stock.lock(transaction, skuCode)
        ? capitalOk('Device Locked successfully')
        : capitalRefuse(409, 'No stock available');
    },
  );

/** A payment that was begun for an earlier cart pays for no dearer one. */
export const takePayment = (
  { id }: Transaction,
  { cents }: { cents: number },
  { operator: { payments } }: RouteContext,
) =>
  cents === 0 ||
  (payments.all.some((one) => one.orderReference === id && one.status === 'SUCCESSFUL' && totalCents(one) >= cents) &&
    payments.redeem(id));

/** Device and members take effect at once. */
function deliver(
  transaction: Transaction,
  { line: { service }, device, plan, members }: Cart,
  { operator: { mobile } }: RouteContext,
): void {
  // The contract's id joins the device to the transaction, such as DV2001-T1 for a transaction T1,
  // so the same device from two orders can be told apart when one contract is ended.
  if (device) {
    mobile.stock.take(transaction, device.skucode);
    service.SubscribedDeviceAddOn = [...(service.SubscribedDeviceAddOn ?? []), contractFor(device, transaction.id)];
  }
  // All members share the one plan of the cart, and ProductName stays undefined if it has none.
  for (const { number } of members) {
    mobile.numbers.take(transaction, number);
    service.GroupMembers = [...(service.GroupMembers ?? []), { ...member(number), ProductName: plan?.PlanName }];
  }
}

/** What My Activity tells of a cart. */
function toListed({ line: { service }, device, plan, members, cents }: Cart) {
  // Members decide first: a cart that has them is listed by their numbers, and its main line is
  // not named.
  if (members.length > 0) {
    const lines = members.map(({ number, isPortIn }) => ({
      MSISDN: number,
      PlanName: plan?.DisplayName,
      lineType: isPortIn ? 'S' : 'N',
    }));
    return { title: 'Supplementary lines', lines, cents };
  }
  // A plan goes before a device in the title, so a plan bought with a device is a change of plan,
  // with the device's share in deviceCents. Without a new plan the line shows the one it has.
  return {
    title: plan ? 'Change of plan' : 'Device for your line',
    lines: [{ MSISDN: service.ServiceID, PlanName: plan?.DisplayName ?? service.ProdPromName }],
    cents,
    deviceCents: device && centsOf(device.price),
  };
}

/** What a request says that it orders. */
interface Named {
  subscriber: unknown;
  offering: unknown;
}

/** Takes an order that is whole, and paid or free. A repeat gets the same yes, and orders nothing. */
function place(
  { transaction, checkout }: Order,
  { subscriber, offering }: Named,
  context: RouteContext,
): GatewayAnswer {
  // Only a device order waits for the step that sets isFinal; the other kinds need just cart and
  // delivery.
  const { cart, delivery, isFinal } = checkout;
  if (!cart || !delivery || (transaction.kind === 'device' && !isFinal))
    return capitalRefuse(400, 'The order is not complete');
  // A cart with a plan is named by the plan's offering, even if it has a device too; a cart with
  // only SKU-DV2001 is named DV2001. The comparison is strict, so a number does not match the same
  // digits as text.
  if (subscriber !== cart.line.service.SubscriberId || offering !== (cart.plan?.OfferingId ?? cart.device?.id)) {
    return refuse(403, 'This is not what the order is for', 'NOT_YOURS');
  }
  // Has to stand before the checks below, which a delivered order would meet a second time with
  // its locks and payment already used.
  if (transaction.isClosed) return capitalOk('Order Creation Success');
  if (!isStillHeld(transaction, cart, context))
    return refuse(400, `Locked ${cart.device ? 'device' : 'MSISDN'} is expired`);
  // Another order may have come first.
  if (cart.device && !hasRoomForDevice(context)) return capitalRefuse(409, 'You have as many devices as you may');
  // The members are counted together, so either all of them fit or none is added.
  if (cart.members.length > 0 && !hasRoomForMembers(cart.line, cart.members.length))
    return capitalRefuse(409, 'The group is full');
  // Comes last because it redeems the payment: a refusal after it would leave a redeemed payment
  // without an order. A cart of 239900 cents is not covered by a payment of 15000.
  if (!takePayment(transaction, cart, context)) return capitalRefuse(402, 'The order has not been paid');

  // Nothing is awaited between the look at isClosed and this line, so two requests can not both
  // get here.
  transaction.isClosed = true;
  deliver(transaction, cart, context);
  const address = toDeliveryInfo(delivery);
  listOrder({ ...toListed(cart), reference: transaction.id, address, contact: delivery.DeliveryMobileNo }, context);
  // The mark is on the account, not on the line, and only a change of plan sets it.
  if (transaction.kind === 'planChange') cart.line.account.openOrder = transaction.id;
  return capitalOk('Order Creation Success');
}

/**
 * Both kinds spell these fields with capitals; supplementary lines use other names and so have a
 * route of their own.
 */
const placeForLine = (kind: Transaction['kind']) =>
  onOrder(
    [kind],
    ({ body }) => body.TransactionID,
    (order, context) =>
      place(order, { subscriber: context.body.SubscriberId, offering: context.body.OfferingId }, context),
  );

/** The orders of existing customers, and the devices that are kept for them meanwhile. */
export const lineOrderRoutes: Routes = {
  lockDeviceSoftBundle: lockDevice('device'),
  lockDeviceCOP: lockDevice('planChange'),
  unlockDevice: onOrder(
    ['device', 'planChange'],
    ({ query }) => query.transactionId,
    ({ transaction }, { operator, query: { skuCode = '' } }) => {
      // Names the device to give back, where lockDevice lets go of whatever the order holds.
      operator.mobile.stock.release(transaction, skuCode);
      return plain('Device Unlocked successfully');
    },
  ),

  addDeviceSoftBundle: placeForLine('device'),
  requestChangeOfPlan: placeForLine('planChange'),
  addMemberSupplementary: onOrder(
    ['supplementaryLines'],
    ({ body }) => body.externalOrderId,
    (order, context) =>
      place(order, { subscriber: context.body.subscriberId, offering: context.body.offeringId }, context),
  ),
};
