/*
 * Carries out redemptions. `redeem` checks everything first and changes the member, the stock and
 * perhaps an account only after the last check, without waiting in between, so a refused order
 * costs nothing. Malformed or forbidden orders end in an HTTP error through `refuse`; orders that
 * the platform turns down by its own rules end in `declined`.
 */
import dayjs from 'dayjs';

import type { Redemption, RedemptionOrder } from '@/services/types/rewards';
import { isPromotion } from '@/utils/products/rewards';
import { type Account, heldBy } from '../accounts/accounts';
import { capitalDecline, capitalOk, refuse } from '../core/answers';
import type { GatewayAnswer, RouteContext } from '../types';
import { codeFor, type Member } from './members';

/** The platform's no comes with the status of a yes, and its errors are bare texts. */
export const declined = (text: string): GatewayAnswer => capitalDecline(202, text);

/** The accounts whose bills a rebate can go to. */
export const rebateAccounts = ({ person, operator }: RouteContext, scope: unknown): Account[] =>
  heldBy(person, operator.accounts).flatMap(({ account, link }) =>
    link || account.isClosed || (scope === 'home' && account.customer.system !== 'KELVA') ? [] : account,
  );

/** The app says what and how much; the price is the catalogue's. */
export function redeem(member: Member, context: RouteContext): GatewayAnswer {
  const { itemId, quantity, accountId }: RedemptionOrder = context.body;
  const offered = context.operator.rewards.catalogue.find(({ item }) => item.id === itemId);
  if (!offered) return refuse(404, 'No such item');
  // Without a limit the comparison below runs against infinity and never declines.
  const { item, limit = Number.POSITIVE_INFINITY } = offered;
  if (item.deleted_at) return refuse(410, 'This item has been withdrawn');

  const flow = item.redemption_flow;
  // A rebate of 5 costs 500 points. Rounding removes the noise of fractions, as 1.1 * 100 is
  // slightly more than 110 in floating point.
  const points = Math.round(quantity * (flow === 'default' ? item.point_value : 100));
  const isQuantity = flow === 'default' ? Number.isInteger(quantity) : typeof quantity === 'number';
  // Written as a negation so that NaN is refused too, which `points <= 0` would let through.
  if (!isQuantity || !(points > 0)) return refuse(400, 'The quantity must be above 0');
  // Searches only the accounts that may get this rebate. A linked or closed account, or one
  // outside the scope, is therefore not found and is refused like a stranger's.
  const account = rebateAccounts(context, item.redemption_scope).find(({ id }) => id === accountId);
  if (flow === 'account' && !account) return refuse(403, 'This is not a bill of yours', 'NOT_YOURS');

  // A suspended member can still turn points into a bill rebate, but into nothing else.
  const mayRedeem = member.status === 'Active' || (member.status === 'Suspended' && flow === 'account');
  const units = flow === 'default' ? quantity : 1;
  // For an item with limit 1, the first order gives 0 + 1 and passes, the second 1 + 1 and is
  // declined.
  const earlier = member.transactions.filter((transaction) => transaction.item?.id === item.id).length;
  if (!mayRedeem) return declined('The membership is not active');
  if (earlier + units > limit) return declined('The member has reached the redemption limit');
  // Promotions can be redeemed without stock, which is why the stock is held at 0 further down.
  if (offered.stock < units && !isPromotion(item)) return declined('This item is fully redeemed');
  if (points > member.points) return declined('Not enough points');

  // Voucher and transaction share this number, and the code is derived from it.
  const id = Number(context.operator.newReference(''));
  const code = codeFor(item, id);
  member.points -= points;
  offered.stock = Math.max(offered.stock - units, 0);
  // Put at the front because the lists begin with the newest, which the routes rely on when they
  // cut pages.
  member.transactions.unshift({ id, type: 'redeemed', item, points, at: dayjs() });
  // A point is worth a sen.
  if (flow === 'account') account?.rebates.push({ title: item.name, cents: points });
  else if (flow !== 'multiple') member.vouchers.unshift({ id, item, code, redeemedAt: dayjs() });
  // The code is returned for every flow, though rebates and donations leave no voucher behind.
  return capitalOk({ code } satisfies Redemption);
}
