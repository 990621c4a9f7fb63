/*
 * Saves a sign-up step by step, confirms its cost, reads it back and cancels it. `update` picks
 * the step by its name, lets it change the shared transaction, and then refreshes the entry in the
 * customer's activities. Cart and customer come first, then the delivery, then the final step that
 * registers the amount to pay; a new cart undoes the last two. Cancelling starts from the activity
 * entry instead, and closes the transaction behind it.
 */
import { listOf } from '@/services/answers';
import type { TransactionRecord } from '@/services/types/mobileCheckout';
import { ownedBy } from '../activity/activities';
import { capitalOk, capitalRefuse, ok, refuse } from '../core/answers';
import { addressOnFile, ownIdentity } from '../mobileLines/checkout/customer.routes';
import { branches, isWholeAddress } from '../mobileLines/checkout/delivery';
import type { GatewayAnswer, Route, RouteContext, Routes } from '../types';
import { expiryOf, readCart } from './carts';
import { onSignUp, type SignUpOrder } from './onSignUp';
import { type Collection, devicesOf, dueCents, newNumbersOf } from './signUp';
import { track } from './tracking';

/** Saves a step, or gives the reason why not. */
type Step = (order: SignUpOrder, context: RouteContext) => string | undefined;

/**
 * Both checks come before the first change, so a refused cart leaves the old lines and holds as
 * they were. `readCart` gives either the lines or, as a string, the reason against them.
 */
const saveCart: Step = ({ transaction, checkout, signUp }, context) => {
  const { mobile, payments } = context.operator;
  const lines = readCart(signUp, context);
  if (typeof lines === 'string') return lines;
  const numbers = newNumbersOf({ lines });
  if (!numbers.every((number) => mobile.numbers.holds(transaction, number))) return 'Locked MSISDN is expired';

  // The app does not give back what it has taken out of the cart.
  mobile.stock.release(transaction);
  // All holds are dropped and only those of the new cart are made again: a draft that held two
  // numbers and now has one in its cart keeps just that one.
  mobile.numbers.release(transaction);
  for (const number of numbers) mobile.numbers.reserve(transaction, number);
  // The delivery chosen before may not suit the new lines, since a device can not be picked up.
  Object.assign(signUp, { lines, collection: undefined });
  checkout.isFinal = false;
  // The registered amount belonged to the old cart. It has to go, or the old sum could still be
  // paid; finalizing again sets the new one.
  payments.orders.delete(transaction.id);
};

const saveProfile: Step = ({ checkout }, { body: { IdValue, ProfileDetails } }) => {
  const { CustomerName, PrimaryIdValue } = ProfileDetails?.PersonalDetails ?? {};
  // A name can only come from existing `ProfileDetails`, which is why the second test reads it
  // without a question mark.
  if (!CustomerName || !ProfileDetails.BillingDetails?.AddressLine1) return 'The customer is missing';
  // `namedInBody` has tested `IdValue` against the person, so comparing with it ties the profile
  // to the same identity.
  if (PrimaryIdValue !== IdValue) return 'This is not an ID of yours';
  checkout.profile = ProfileDetails;
};

/**
 * Method 1 is delivery, and any other value is read as a pick-up. An address that is not whole or
 * a branch that is not listed gives undefined, which the caller turns into a refusal.
 */
function readCollection({ body }: RouteContext): Collection | undefined {
  const { DeliveryMethod, DoorstepDelivery, SelfPickUp } = body.DeliveryDetails ?? {};
  const address = DoorstepDelivery?.DeliveryAddress;
  if (DeliveryMethod === 1) return isWholeAddress(address) ? { address } : undefined;
  const branch = branches.find(({ BranchCode }) => BranchCode === SelfPickUp?.PickupBranchCode);
  return branch && { branch, date: String(SelfPickUp.PickupDate), time: String(SelfPickUp.PickupTime) };
}

const saveDelivery: Step = ({ checkout, signUp }, context) => {
  // Needs the lines to know whether there is a device among them.
  if (signUp.lines.length === 0 || !checkout.profile) return 'Cart and customer come before the delivery';
  const collection = readCollection(context);
  if (!collection) return 'We can not deliver to this address';
  if ('branch' in collection && devicesOf(signUp).length > 0) return 'A device can not be picked up';
  signUp.collection = collection;
};

/** A final order can be paid. */
const finalize: Step = (order, { operator }) => {
  const { transaction, checkout, signUp } = order;
  if (!signUp.collection) return 'The delivery comes first';
  checkout.isFinal = true;
  const cents = dueCents(signUp);
  // A free order is final too, but has nothing to register for payment.
  if (cents === 0) return;
  // A function and not a value, so that the expiry is judged when payment is asked for. Numbers
  // that were still held at the final step may have run out by then.
  const refusal = () => expiryOf(order, operator);
  operator.payments.orders.set(transaction.id, { person: transaction.person, cents, refusal });
};

const steps = new Map([
  ['CS', saveCart],
  ['RP', saveProfile],
  ['DEL', saveDelivery],
  ['FO', finalize],
]);

/** "FO" without a status is the customer's rating, which comes after the order. */
function rate({ checkout, transaction }: SignUpOrder, { body }: RouteContext): GatewayAnswer {
  if (!checkout.isFinal) return capitalRefuse(400, 'The order comes before its rating');
  // A stored opinion also ends the sign-up for the customer check, which then no longer resumes
  // it.
  checkout.opinion = body.FinalizeDetails;
  return capitalOk({ TransactionID: transaction.id });
}

/**
 * Without a matching identity no transaction id is handed on, so an update needs both the ID and
 * the order.
 */
const namedInBody = (context: RouteContext) => ownIdentity(context) && context.body.TransactionID;

const update = onSignUp(namedInBody, (order, context) => {
  const { transaction, checkout, signUp } = order;
  const { body, operator } = context;
  const step = steps.get(body.LastStep);
  if (!step || body.OperationType !== 'UPDATE') return refuse(400, 'No such operation');
  // Must stand before the test for a closed or paid order, because a rating arrives when the order
  // is already both or either. 'FO' with a status of 1 finalizes; without one it rates.
  if (step === finalize && !body.Status) return rate(order, context);
  // Payment alone is enough to freeze the order, even before it has been placed, so what was paid
  // for stays what is ordered.
  if (transaction.isClosed || operator.payments.isPaid(transaction.id)) {
    // The answer to the order may have been lost: whoever tries again makes it final once more.
    if (step === finalize && signUp.isOrdered) return capitalOk({ TransactionID: transaction.id });
    return capitalRefuse(409, 'This order can not be changed any more');
  }
  const reason = step(order, context);
  if (reason) return capitalRefuse(400, reason);
  // A customer saved before any cart is not listed yet. A final order with something due shows as
  // waiting for payment, while a free one remains a draft until it is placed.
  if (signUp.lines.length > 0)
    track(order, checkout.isFinal && dueCents(signUp) > 0 ? 'PENDING PAYMENT' : 'DRAFT', context);
  return capitalOk({ TransactionID: transaction.id });
});

/**
 * Looks among the person's own activity entries, so it can also cancel one whose transaction is no
 * longer found; then only the entry is marked.
 */
const cancel: Route = ({ person, operator: { activities, mobile, payments }, body }) => {
  const order = ownedBy(person, activities.mobileOrders).find(({ reference }) => reference === body.TransactionID);
  if (!order) return refuse(403, 'This is not an order of yours', 'NOT_YOURS');
  if (body.Status !== '15') return refuse(400, 'No such operation');
  // Every line has to be in one of the two early stages. A second cancellation fails here, as the
  // first has set them to 'USER CANCELLED'.
  const isDraft = order.lines.every(({ lineStage }) => lineStage === 'DRAFT' || lineStage === 'PENDING PAYMENT');
  if (!isDraft || payments.isPaid(order.reference)) return refuse(409, 'Only a draft can be cancelled');

  for (const line of order.lines) {
    Object.assign(line, { lineStage: 'USER CANCELLED', lineStatus: 'You have cancelled this order.' });
  }
  const transaction = mobile.transactions.find(person, order.reference);
  if (transaction) {
    // Closing keeps the next customer check from resuming this draft, and dropping the payment
    // order keeps it from being paid for. Numbers and devices are given back for others.
    transaction.isClosed = true;
    mobile.numbers.release(transaction);
    mobile.stock.release(transaction);
    payments.orders.delete(transaction.id);
  }
  return ok({ TransactionID: order.reference });
};

/** How the mobile system reaches somebody whom it knows. */
function contactOnFile(context: RouteContext): TransactionRecord['CustomerDetails'] {
  const { name, phone, email } = context.person.claims;
  // Contact details are given only if there is an address on file for the ID in the request;
  // otherwise the falsy result itself is returned.
  const isKnown = addressOnFile(context, context.body.IdValue);
  return isKnown && { CustomerName: name, ContactMobileNumber: phone, ContactEmail: email };
}

/** The record that a mobile sign-up leaves. Until it is ordered it is a draft among the customer's orders. */
export const transactionRoutes: Routes = {
  // Cancelling branches off before `onSignUp`, as it finds its order by the activity entry.
  updateQuasorTransactionRecord: (context) => (context.body.OperationType === 'CANCEL' ? cancel : update)(context),

  paymentCalculation: onSignUp(
    ({ body }) => body.TransactionId,
    ({ signUp }, { body }) => {
      const codes = signUp.lines.map(({ plan }) => plan.ProductCode);
      // Both lists are compared as joined text, so the order of the codes counts: 'A,B' does not
      // match 'B,A'. An empty cart is refused even if the request names no codes.
      if (codes.length === 0 || String(codes) !== String(listOf(body.ProductCodes))) {
        return refuse(400, 'This is not the saved cart');
      }
      // The app adds up what it shows by these two.
      const isAgreed =
        body.BypassUpfrontPayment === signUp.isExempt &&
        signUp.lines.every(({ sku }) => Boolean(sku) === (body.PlanType === 'Device Plan'));
      // The sum comes from the saved lines, in cents: 94900 is answered as 949. A cart that mixes
      // lines with and without a device agrees with neither plan type.
      return isAgreed ? ok({ TotalAmount: dueCents(signUp) / 100 }) : refuse(400, 'The order costs another amount');
    },
  ),

  retrieveQuasorTransactionRecord: onSignUp(namedInBody, ({ transaction, checkout: { profile }, signUp }, context) =>
    capitalOk({
      AccountCode: `AC${transaction.id.slice(2)}`,
      CustomerDetails: profile?.PersonalDetails ?? contactOnFile(context),
      BillingDetails: profile?.BillingDetails,
      CartDetails: signUp.lines.map((_, index) => ({
        Payment: index === 0 ? [{ TotalAmount: dueCents(signUp) / 100 }] : [],
      })),
    } satisfies TransactionRecord),
  ),
};
