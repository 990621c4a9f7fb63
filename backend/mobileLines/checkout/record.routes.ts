/*
 * Saves an existing customer's checkout step by step and reads it back. For a save, update finds
 * the step by LastStep and runs it on the checkout that onOrder attached to the transaction; a
 * step returns undefined when it has saved, or the reason for a 400. Cart and customer come first,
 * then the delivery, which also tells payments how much the order costs. A new cart undoes the
 * delivery, so the later steps have to be sent again.
 */
import { isDeepStrictEqual } from 'node:util';

import { listOf } from '@/services/answers';
import type { PaymentEntry, TransactionRecord } from '@/services/types/mobileCheckout';
import { capitalOk, capitalRefuse, ok, refuse } from '../../core/answers';
import type { GatewayAnswer, RouteContext, Routes } from '../../types';
import type { Transaction } from '../transactions';
import { isPriceOf, isStillHeld, readCart } from './carts';
import { ownIdentity } from './customer.routes';
import { isWholeAddress } from './delivery';
import { type Order, onOrder } from './onOrder';

/** Saves a step, or gives the reason why not. */
type Step = (order: Order, context: RouteContext) => string | undefined;

const saveCart: Step = ({ transaction, checkout }, context) => {
  const cart = readCart(transaction, context);
  // Text in place of a cart is the reason for the refusal, and the saved cart stays as it was.
  if (typeof cart === 'string') return cart;
  // Delivery and final mark belonged to the former cart and its price; the profile stays, as it
  // does not depend on them.
  Object.assign(checkout, { cart, delivery: undefined, isFinal: false });
  // The entry holds the former cart's amount and would stay payable until the next delivery
  // replaced it.
  context.operator.payments.orders.delete(transaction.id);
};

const saveProfile: Step = ({ checkout }, { body: { ProfileDetails } }) => {
  if (!ProfileDetails?.PersonalDetails?.CustomerName || !ProfileDetails.BillingDetails)
    return 'The customer is missing';
  checkout.profile = ProfileDetails;
};

/** With its delivery an order is whole, and can be paid. */
const saveDelivery: Step = ({ transaction, checkout }, context) => {
  const { cart, profile } = checkout;
  const { DeliveryAddress, Payment } = context.body.DeliveryDetails?.DoorstepDelivery ?? {};
  if (!cart || !profile) return 'Cart and customer come before the delivery';
  if (!isWholeAddress(DeliveryAddress)) return 'We can not deliver to this address';
  if (!isPriceOf(cart, Payment)) return 'The order costs another amount';
  checkout.delivery = DeliveryAddress;
  // A free order gets no entry to be paid, and takePayment lets it through at zero cents.
  if (cart.cents === 0) return;
  // The refusal is a function, so the lock is looked at when the payment asks and not when this
  // step is saved; it may run out in between.
  context.operator.payments.orders.set(transaction.id, {
    person: transaction.person,
    cents: cart.cents,
    account: cart.line.account,
    // The payments have these words for numbers too.
    refusal: () => (isStillHeld(transaction, cart, context) ? undefined : 'Locked device is expired'),
  });
};

/** With a status it makes the order final; without one it is the customer's rating. */
const finalize: Step = ({ checkout }, { body }) => {
  // Neither branch below touches the cart or its price, so this step works after the payment too.
  if (!checkout.delivery) return 'The delivery comes first';
  if (body.Status) checkout.isFinal = true;
  else checkout.opinion = body.FinalizeDetails;
};

/**
 * Looks at both marks because a free order is closed without any payment, and a paid one can still
 * be open.
 */
const untilPaid =
  (step: Step): Step =>
  (order, context) =>
    order.transaction.isClosed || context.operator.payments.isPaid(order.transaction.id)
      ? 'This order can not be changed any more'
      : step(order, context);

/** Whoever lost the answer to a free order sends it again from its delivery on, and has to get as far as the yes. */
const unlessRepeated =
  (step: Step): Step =>
  (order, context) => {
    const { cart, delivery } = order.checkout;
    // Compared by content, since each request brings a new address object.
    const isSame = isDeepStrictEqual(delivery, context.body.DeliveryDetails?.DoorstepDelivery?.DeliveryAddress);
    // The undefined counts as saved though nothing is written. A closed order that cost something,
    // or another address, goes on to the wrapped step.
    return order.transaction.isClosed && cart?.cents === 0 && isSame ? undefined : step(order, context);
  };

/**
 * For DEL, unlessRepeated has to be the outer one: inside untilPaid it would not be reached for a
 * closed order.
 */
const steps = new Map([
  ['CS', untilPaid(saveCart)],
  ['RP', untilPaid(saveProfile)],
  ['DEL', unlessRepeated(untilPaid(saveDelivery))],
  ['FO', finalize],
]);

function update(order: Order, context: RouteContext): GatewayAnswer {
  // An unknown name gives undefined and ends in the 400 below.
  const step = steps.get(context.body.LastStep);
  if (!step || context.body.OperationType !== 'UPDATE') return refuse(400, 'No such operation');
  const reason = step(order, context);
  return reason ? capitalRefuse(400, reason) : capitalOk({ TransactionID: order.transaction.id });
}

const toPayment = ({ cents }: { cents: number }): PaymentEntry => ({ TotalAmount: cents / 100 });

/**
 * What is not saved yet is undefined, but CartDetails is then an empty list.
 */
const read = ({ checkout: { cart, profile } }: Order) =>
  capitalOk({
    AccountCode: cart?.line.account.number,
    CustomerDetails: profile?.PersonalDetails,
    BillingDetails: profile?.BillingDetails,
    CartDetails: cart ? [{ Payment: [toPayment(cart)] }] : [],
  } satisfies TransactionRecord);

/**
 * If ownIdentity gives something falsy, that goes into the search in place of the transaction's
 * id.
 */
const onRecord = (kinds: Transaction['kind'][], answer: typeof update) =>
  onOrder(kinds, (context) => ownIdentity(context) && context.body.TransactionID, answer);

/** The record that an existing customer's order is saved into, step by step. */
export const recordRoutes: Routes = {
  updateQuasorTransactionRecordV2: onRecord(['device'], update),
  retrieve5gTransactionRecord: onRecord(['device'], read),
  updateTransactionRecordCOP: onRecord(['planChange', 'supplementaryLines'], update),
  retrieveTransactionRecordCOP: onRecord(['planChange', 'supplementaryLines'], read),

  paymentCalculate: onOrder(
    ['device', 'planChange', 'supplementaryLines'],
    ({ body }) => body.TransactionId,
    ({ checkout: { cart } }, { body }) => {
      // A cart without members matches only a request without product codes.
      if (!cart || listOf(body.ProductCodes).length !== cart.members.length)
        return refuse(400, 'This is not the saved cart');
      // One amount for each member in the cart's order, or a single one for the whole cart.
      return ok((cart.members.length > 0 ? cart.members : [cart]).map(toPayment));
    },
  ),
};
