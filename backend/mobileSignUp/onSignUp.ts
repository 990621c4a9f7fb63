import { refuse } from '../core/answers';
import { type Order, onOrder } from '../mobileLines/checkout/onOrder';
import type { GatewayAnswer, RouteContext } from '../types';
import type { SignUp } from './signUp';

export interface SignUpOrder extends Order {
  signUp: SignUp;
}

/** A route about a sign-up of the caller's own. `idOf` finds its transaction in the request. */
export const onSignUp = (
  idOf: (context: RouteContext) => unknown,
  answer: (order: SignUpOrder, context: RouteContext) => GatewayAnswer,
) =>
  onOrder(['signUp'], idOf, (order, context) => {
    const { signUp } = order.transaction;
    return signUp ? answer({ ...order, signUp }, context) : refuse(404, 'No such sign-up');
  });
