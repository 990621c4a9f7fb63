import type { Account } from '../accounts/accounts';
import { onOwnAccount } from '../accounts/onAccount';
import type { GatewayAnswer, Route, RouteContext } from '../types';
import type { Household } from './streaming';

/** A route about the streaming apps of one of the customer's own services, which `accountId` names. */
export const onHousehold = (
  answer: (household: Household, context: RouteContext & { account: Account }) => GatewayAnswer,
): Route =>
  onOwnAccount(
    ({ body }) => body.accountId,
    ({ account }, context) => answer(context.operator.streaming.of(account), { ...context, account }),
  );
