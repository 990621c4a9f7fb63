import { refuse } from '../../core/answers';
import type { GatewayAnswer, Route, RouteContext } from '../../types';
import type { Transaction } from '../transactions';
import type { Checkout } from './checkout';

export interface Order {
  transaction: Transaction;
  checkout: Checkout;
}

/** A route about an order of the caller's own, of one of some kinds. `idOf` finds its transaction in the request. */
export const onOrder =
  (
    kinds: Transaction['kind'][],
    idOf: (context: RouteContext) => unknown,
    answer: (order: Order, context: RouteContext) => GatewayAnswer,
  ): Route =>
  (context) => {
    const transaction = context.operator.mobile.transactions.find(context.person, idOf(context));
    if (!transaction || !kinds.includes(transaction.kind))
      return refuse(403, 'This is not an order of yours', 'NOT_YOURS');
    transaction.checkout ??= {};
    return answer({ transaction, checkout: transaction.checkout }, context);
  };
