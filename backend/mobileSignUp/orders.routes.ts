/*
 * Turns a saved sign-up into an order, and locks its devices until then. The two order routes
 * share `place` but split the carts between them: the first turns away a change of plan, and the
 * second accepts only the change that was saved. What is ordered and what it costs are read from
 * the saved lines, not from the request. The pick-up date stands apart and needs no sign-up.
 */
import dayjs from 'dayjs';

import type { ChangePlanOrderRequest, PickUpSla } from '@/services/types/mobileSignUp';
import { capitalDecline, capitalOk, capitalRefuse, refuse } from '../core/answers';
import { isServed } from '../mobileLines/checkout/delivery';
import { takePayment } from '../mobileLines/checkout/orders.routes';
import type { GatewayAnswer, RouteContext, Routes } from '../types';
import { expiryOf, isWithinAllowance } from './carts';
import { onSignUp, type SignUpOrder } from './onSignUp';
import { devicesOf, dueCents, newNumbersOf } from './signUp';
import { track } from './tracking';

/** Takes an order that is final, and paid or free. A repeat gets the same yes, and orders nothing. */
function place(order: SignUpOrder, context: RouteContext): GatewayAnswer {
  const { transaction, checkout, signUp } = order;
  const { mobile } = context.operator;
  const taken = capitalOk('Order Creation Success');
  // Has to come before the test of `isClosed`: an order that was placed is closed too, and its
  // repeat would otherwise be refused as incomplete.
  if (signUp.isOrdered) return taken;
  if (transaction.isClosed || !checkout.isFinal) return capitalRefuse(400, 'The order is not complete');
  // Time may have passed since the order was made final, so its expiry is looked at again here.
  const expiry = expiryOf(order, context.operator);
  if (expiry) return refuse(400, expiry);
  // Another order may have come first.
  if (!isWithinAllowance(signUp.lines, context)) return capitalRefuse(409, 'You have as many lines as you may');
  // Comes after the other checks, so that an order which fails one of them never gets as far as
  // its payment.
  if (!takePayment(transaction, { cents: dueCents(signUp) }, context)) {
    return capitalRefuse(402, 'The order has not been paid');
  }

  // From here on nothing refuses. The flags make a repeat return early, so numbers and devices are
  // taken once.
  transaction.isClosed = true;
  signUp.isOrdered = true;
  // Only lines of kind 'new' give a number here; a number that is ported in or changes its plan is
  // not taken from the operator's free ones.
  for (const number of newNumbersOf(signUp)) mobile.numbers.take(transaction, number);
  for (const sku of devicesOf(signUp)) mobile.stock.take(transaction, sku);
  track(order, 'IN PROGRESS', context);
  return taken;
}

const namedInBody = ({ body }: RouteContext) => body.TransactionID;

/** The orders that sign-ups end in, and the devices that are kept for them meanwhile. */
export const signUpOrderRoutes: Routes = {
  lockDevice: onSignUp(
    ({ query }) => query.TransactionID,
    ({ transaction, signUp }, { operator }) => {
      // `every` is true for an empty list, so a cart without devices counts as locked. An ordered
      // sign-up gets its yes without a new lock.
      const isLocked =
        signUp.isOrdered || devicesOf(signUp).every((sku) => operator.mobile.stock.lock(transaction, sku));
      return isLocked ? capitalOk('Device Locked successfully') : refuse(409, 'No stock available');
    },
  ),

  createQuasorMobileOrder: onSignUp(namedInBody, (order, context) =>
    order.signUp.lines[0]?.kind === 'planChange' ? refuse(400, 'This is a change of plan') : place(order, context),
  ),

  createQuasorChangePlanOrder: onSignUp(namedInBody, (order, context) => {
    const { MSISDN, SubscriberId, PrimaryOfferingId }: ChangePlanOrderRequest = context.body;
    const [line] = order.signUp.lines;
    // The first saved line must agree in kind, number and offering, which keeps a request from
    // ordering another plan than the one saved.
    const isSaved = line?.kind === 'planChange' && line.number === MSISDN && line.plan.OfferingId === PrimaryOfferingId;
    const subscriber = context.operator.mobile.findLine(context.person, MSISDN)?.service.SubscriberId;
    return isSaved && subscriber === SubscriberId
      ? place(order, context)
      : refuse(403, 'This is not what the order is for', 'NOT_YOURS');
  }),

  retrievePickupSla({ body: { PostCode } }) {
    if (!isServed(PostCode)) return capitalDecline(404, 'Postcode not found.', 404);
    // Two calendar days on: asked on the 30th of a month with 31 days, it names the 1st of the
    // next.
    const PickUpSLA: PickUpSla = { SLADate: dayjs().add(2, 'day').format('YYYYMMDD'), SLATime: '14:00' };
    return capitalOk({ PickUpSLA });
  },
};
