/*
 * Answers the app's calls to the rewards platform: membership, points, catalogue, redemptions and
 * vouchers. Most routes pass through `onMember`, pick entries from the state of the operator, cut
 * a page out of them and turn the entries into records. Two routes look for the member themselves:
 * `getMembershipReward`, through which the app learns the membership, and `updateRewardsItem`,
 * which starts from a voucher. Joining, redeeming and updating a voucher change the state, so
 * later calls see the result.
 */
import dayjs from 'dayjs';

import type {
  ItemsPage,
  ItemsQuery,
  MembershipQuery,
  PointsTransaction,
  TransactionsQuery,
  VouchersPage,
  VouchersQuery,
  VoucherUpdate,
} from '@/services/types/rewards';
import { formatDate } from '@/utils/dates';
import type { CustomerBill, RewardsItem } from '@/utils/products/rewards';
import { type Account, balanceCents } from '../accounts/accounts';
import { capitalOk, refuse } from '../core/answers';
import type { Routes } from '../types';
import { categories, itemRecord, stamp } from './catalogue';
import { expiryOf, membershipRecord, onMember, type Transaction, type Voucher } from './members';
import { declined, rebateAccounts, redeem } from './redemptions';

function paged<Entry>(list: Entry[], page: number, size = 10) {
  // An empty list still has one page, so `last_page` is never 0. 25 entries of size 10 make three.
  const paginationDetails = { current_page: page, last_page: Math.max(Math.ceil(list.length / size), 1) };
  // Pages count from 1: page 2 of size 10 is the entries 10 to 19. A page after the last is empty
  // and not an error.
  return { entries: list.slice((page - 1) * size, page * size), paginationDetails };
}

/**
 * The spread comes first so that the voucher's own values replace those of the item. A promotion's
 * shared code gives way to the member's code, and the empty expiry date to a real one. `id`
 * remains that of the item; the voucher is known by `redemptionId`.
 */
const voucherRecord = ({ id, item, code, redeemedAt, usedAt }: Voucher): RewardsItem => ({
  ...item,
  // What was redeemed of a promotion is a voucher like any other.
  category: 2,
  redemptionId: id,
  vouchers_ID: id,
  code_value: code,
  redemption_created_at: stamp(redeemedAt),
  expiry_date: expiryOf(redeemedAt),
  useDate: usedAt ? stamp(usedAt) : null,
});

/**
 * Earned and expired points have no item and are named after their number, such as '199 points'.
 */
const transactionRecord = ({ id, item, points, at }: Transaction): PointsTransaction => ({
  id,
  name: item?.name ?? `${points} points`,
  description: item?.description,
  created_at: stamp(at),
  expiry_at: expiryOf(at),
});

/**
 * Takes the first bill of the account for the date, and changes the balance from cents to whole
 * units.
 */
const billRecord = (account: Account): CustomerBill => ({
  account_id: account.id,
  account_number: account.number,
  account_label: account.nickname?.text ?? '',
  source: account.customer.system,
  bill_date: formatDate(account.bills[0]?.date),
  total_due: balanceCents(account) / 100,
});

/** The rewards platform, as the gateway passes it on. */
export const rewardRoutes: Routes = {
  getMembershipReward({ body, person, operator }) {
    const { login_scope, action_flag }: MembershipQuery = body;
    // Person and scope together pick the membership, since one person can have a private and a
    // business one.
    const member = operator.rewards.members.find((known) => known.person === person.id && known.scope === login_scope);
    if (!member || person.serviceStatus !== 'VERIFIED') return declined('The customer is not eligible');
    // Joins only somebody without a status. A suspended or ineligible member stays what they are,
    // and calling it again changes nothing.
    if (action_flag === 'pre_register') member.status ??= 'Active';
    return capitalOk(membershipRecord(member, operator.atSite));
  },

  getPointsTransactions: onMember(({ transactions }, { body }) => {
    const { type, fromDate, toDate, page, perPage }: TransactionsQuery = body;
    // Days are compared as text and both ends belong to the range. This holds only while
    // `formatDate` and the app write the year first, then month and day. Without `toDate` the
    // range is open.
    const isInRange = (day: string) => day >= fromDate && (!toDate || day <= toDate);
    const found = transactions.filter((entry) => entry.type === type && isInRange(formatDate(entry.at)));
    return capitalOk({ data: paged(found, page, perPage).entries.map(transactionRecord) });
  }),

  getTallixCatalogue: onMember(() => capitalOk(categories)),

  getTallixRewardsItems: onMember((_member, { body, operator }) => {
    const { type, categoryId, page, sort_by, sort_type }: ItemsQuery = body;
    // Highlighted items are in both lists, the plain ones only in 'all': 13 entries against 25.
    // Promotions and add-on rebates match neither. Category '0' stands for no filter.
    const found = operator.rewards.catalogue
      .filter(({ listed }) => listed === 'highlighted' || (listed === 'catalogue' && type === 'all'))
      .filter(({ item }) => categoryId === '0' || categoryId === String(item.category));
    // Sorting and reversing happen in place, which is harmless here because `filter` has made a
    // new array; the catalogue keeps its order.
    if (sort_by === 'point_value') found.sort((one, other) => one.item.point_value - other.item.point_value);
    // Works without a sort too: the catalogue begins with the oldest, so 'desc' alone gives the
    // newest first.
    if (sort_type === 'desc') found.reverse();
    // Cut only now, so that the order runs across all pages and not just within one.
    const { entries, paginationDetails } = paged(found, page);
    return capitalOk({ items: entries.map(itemRecord), paginationDetails } satisfies ItemsPage);
  }),

  getPromotionRewardsItems: onMember((_member, { operator }) =>
    capitalOk({ response: operator.rewards.catalogue.filter(({ listed }) => listed === 'promotions').map(itemRecord) }),
  ),

  getTallixRewardsItemById: onMember((_member, { body, operator }) => {
    // Looks through the whole catalogue, so promotions, withdrawn items and the add-on rebates
    // that no list shows can be opened by their id.
    const offered = operator.rewards.catalogue.find(({ item }) => String(item.id) === String(body.itemId));
    return offered ? capitalOk(itemRecord(offered)) : refuse(404, 'No such item');
  }),

  getRedeemItem: onMember(redeem),

  getTallixCustomerBills: onMember((_member, context) => {
    const accounts = rebateAccounts(context, context.body.redemptionScope);
    // A customer with no suitable account gets an error instead of an empty list.
    return accounts.length > 0 ? capitalOk(accounts.map(billRecord)) : refuse(400, 'The customer has no bill');
  }),

  getTallixMyRewards: onMember(({ vouchers }, { body }) => {
    const { voucherFlag, page }: VouchersQuery = body;
    // Each voucher is compared with the flag it must not have: a used one is left out for 'new',
    // an unused one for 'used'. Any other flag shows both. Archived vouchers are in none.
    const found = vouchers.filter(({ isArchived, usedAt }) => !isArchived && voucherFlag !== (usedAt ? 'new' : 'used'));
    const { entries, paginationDetails } = paged(found, page);
    return capitalOk({ data: entries.map(voucherRecord), paginationDetails } satisfies VouchersPage);
  }),

  updateRewardsItem({ body, person, operator }) {
    const { voucherFlag, redemptionId }: VoucherUpdate = body;
    // Gathers the vouchers of all memberships of the caller first. Somebody else's voucher and an
    // unknown id therefore look the same and get the same refusal.
    const voucher = operator.rewards.members
      .flatMap((member) => (member.person === person.id ? member.vouchers : []))
      .find(({ id }) => id === redemptionId);
    if (!voucher) return refuse(403, 'This is not a voucher of yours', 'NOT_YOURS');
    // The first use counts: a second call succeeds but leaves the time as it was.
    if (voucherFlag === 'use') voucher.usedAt ??= dayjs();
    else if (voucherFlag === 'archive') voucher.isArchived = true;
    else return refuse(400, 'No such flag');
    return capitalOk({ message: 'Success' });
  },
};
