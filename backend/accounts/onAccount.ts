import { refuse } from '../core/answers';
import type { GatewayAnswer, Route, RouteContext } from '../types';
import { findAccount, type Held, heldBy } from './accounts';

type Answer = (held: Held, context: RouteContext) => GatewayAnswer | Promise<GatewayAnswer>;

const on =
  (mayAnswer: (held: Held) => boolean) =>
  (nameOf: (context: RouteContext) => unknown, answer: Answer): Route =>
  (context) => {
    const { person, operator } = context;
    const held = findAccount(heldBy(person, operator.accounts), nameOf(context));
    return held && mayAnswer(held)
      ? answer(held, context)
      : refuse(403, 'This is not an account of yours', 'NOT_YOURS');
  };

/** A route about an account that the customer owns or has through a link. `nameOf` finds it in the request. */
export const onAccount = on(() => true);

/** A route for which an account has to be the customer's own. */
export const onOwnAccount = on(({ link }) => !link);
