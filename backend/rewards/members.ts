/*
 * Keeps the memberships of the rewards platform with their points, vouchers and transactions, and
 * turns them into what the app reads. `makeMembers` needs the finished catalogue, since the past
 * of one member is put together from its items. The members are changed in place later: joining
 * sets a status, and redeeming takes points and puts new entries at the front of both lists.
 * Routes about a membership go through `onMember`, which finds the member and checks the caller
 * before the route's own code runs.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { MembershipQuery, TallixMembership, TransactionsQuery } from '@/services/types/rewards';
import type { RewardsItem } from '@/utils/products/rewards';
import { refuse } from '../core/answers';
import type { Look } from '../core/pictures/pictures';
import { pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';
import type { GatewayAnswer, Route, RouteContext } from '../types';
import { type Offered, stamp } from './catalogue';
import { atPlatform, platformPicture } from './platformPages';

export interface Voucher {
  /**
   * Shared with the transaction of the same redemption. The app sends it back as `redemptionId`.
   */
  id: number;
  item: Offered['item'];
  code: string;
  redeemedAt: Dayjs;
  /**
   * Absent while the voucher is unused; the lists of new and used vouchers are told apart by this
   * alone.
   */
  usedAt?: Dayjs;
  isArchived?: boolean;
}

export interface Transaction {
  id: number;
  type: TransactionsQuery['type'];
  /**
   * Present for redemptions only. The redemption limit is checked by counting the transactions
   * with the same item.
   */
  item?: Offered['item'];
  /**
   * Kept as a positive number for spent and expired points too; the direction follows from `type`.
   */
  points: number;
  at: Dayjs;
}

/** Somebody whom the platform knows, as a person or as a business. Lists begin with the newest. */
export interface Member {
  id: number;
  person: string;
  /**
   * One person can have a membership for each scope, so a person alone doesn't identify a member.
   */
  scope: MembershipQuery['login_scope'];
  /** None until they have joined. */
  status?: 'Active' | 'Suspended' | 'Not Eligible';
  tier: string;
  points: number;
  vouchers: Voucher[];
  transactions: Transaction[];
}

/**
 * Something redeemed on 15 January can be used until 15 July, 23:59:59.
 */
export const expiryOf = (redeemedAt: Dayjs) => stamp(redeemedAt.add(6, 'month').endOf('day'));

/** Digits with the last one that a scanner checks them by. */
function withCheckDigit(digits: string): string {
  // Counted from the right, the digits weigh 3, 1, 3, 1 and so on, as EAN and UPC want it.
  // 955002478647 adds up to 111, so the check digit is 9, which brings the sum to a multiple of
  // ten. The outer remainder turns a 10 into 0 when the sum is such a multiple already.
  const sum = [...digits].reverse().reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 1 : 3), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/** The code of a voucher, such that its kind of barcode can hold it. */
export function codeFor({ barcode }: RewardsItem, id: number): string {
  // Always eight digits: id 42 gives 332598 and so 00332598. From id 12628 on the product is
  // longer and only its last eight digits count. As 7919 shares no factor with ten, two ids below
  // 100 million still never get the same serial.
  const serial = String(id * 7919)
    .padStart(8, '0')
    .slice(-8);
  // EAN needs 13 digits and UPC 12: a prefix of four or three, the eight of the serial and the
  // check digit. Other kinds of barcode can hold letters.
  if (barcode === 'EAN') return withCheckDigit(`9550${serial}`);
  return barcode === 'UPC' ? withCheckDigit(`036${serial}`) : `ZR-${serial}`;
}

/** Aina's vouchers by the id of their item, the newest first. */
const held: [id: number, item: number, isUsed?: boolean][] = [
  [42, 42],
  [314, 19],
  [313, 17],
  [312, 15],
  [311, 24, true],
  [310, 23],
  [309, 13, true],
  [308, 20],
  [307, 34, true],
  [306, 27],
  [305, 29, true],
  [304, 22],
  [303, 33, true],
  [302, 28],
];

function pastOfAina(catalogue: Offered[], atSite: AtSite): Pick<Member, 'vouchers' | 'transactions'> {
  const vouchers = held.flatMap(([id, itemId, isUsed], place) => {
    // An entry whose item is no longer in the catalogue is dropped, while the dates of the others
    // stay as they are.
    const item = catalogue.find((offered) => offered.item.id === itemId)?.item;
    if (!item) return [];
    // Nine days apart: the first was redeemed 2 days ago, the second 11, the last 119. A used
    // voucher was used three days after that, so the first entry can't be marked as used without a
    // date in the future.
    const redeemedAt = dayjs().subtract(2 + place * 9, 'day');
    // A film is rented through a link.
    const code = itemId === 19 ? atPlatform(atSite, `/shop?voucher=${id}`) : codeFor(item, id);
    return { id, item, code, redeemedAt, usedAt: isUsed ? redeemedAt.add(3, 'day') : undefined };
  });
  // The two fixed entries lie five and six months back, before the oldest voucher, which keeps the
  // list newest first.
  const transactions: Transaction[] = [
    ...vouchers.map(({ id, item, redeemedAt }) => ({
      id,
      type: 'redeemed' as const,
      item,
      points: item.point_value,
      at: redeemedAt,
    })),
    { id: 202, type: 'earning', points: 199, at: dayjs().subtract(5, 'month') },
    { id: 201, type: 'expired', points: 60, at: dayjs().subtract(6, 'month') },
  ];
  return { vouchers, transactions };
}

export function makeMembers(catalogue: Offered[], atSite: AtSite): Member[] {
  // The empty lists are made anew for each call, so no two members share one. A member without
  // `status` has not joined yet.
  const member = (id: number, person: string, more: Partial<Member>): Member => ({
    ...{ id, person, scope: 'CONSUMER', tier: 'Silver', points: 0, vouchers: [], transactions: [] },
    ...more,
  });
  // The tests read the first member as Aina. The two entries of 'maju' differ in their scope.
  return [
    member(7001, 'aina', { status: 'Active', tier: 'Diamond', points: 12_345, ...pastOfAina(catalogue, atSite) }),
    member(7002, 'maju', { scope: 'SME', status: 'Suspended', tier: 'Gold', points: 2_760 }),
    member(7003, 'maju', { status: 'Not Eligible' }),
    member(7004, 'ravi', { status: 'Active', points: 80 }),
    member(7005, 'hafiz', {}),
  ];
}

const tiers: [name: string, look: Look, benefit: string[]][] = [
  ['Silver', 'silver-medal', ['One point for every Ringgit', 'A treat on your birthday']],
  ['Gold', 'gold-medal', ['1.5 points for every Ringgit', 'A treat on your birthday', 'A free film every month']],
  [
    'Diamond',
    'night-gem',
    [
      'Two points for every Ringgit',
      'No queue in our shops',
      'Repairs come first',
      'Invitations to premieres and finals',
    ],
  ],
];

export function membershipRecord({ id, status, tier, points }: Member, atSite: AtSite): TallixMembership {
  const redirect_url = atPlatform(atSite, '/member');
  // Somebody who can't join gets neither tier nor points, only the way to the platform's page.
  if (status === 'Not Eligible') return { id, member_status: status, member_no: '', redirect_url };
  return {
    ...{ id, tier, redirect_url },
    member_status: status,
    member_no: status ? `ZR88${id * 13}` : '',
    tier_info: tiers.map(([name, look, benefit]) => ({
      name,
      benefit,
      banner_url: atPlatform(atSite, platformPicture('tier', look)),
    })),
    available_points: points,
    points_expired_thismonth: Math.floor(points / 50),
    promo_info: [{ banner_url: atSite(pictureOf('banner-refer')), redirect_url: atSite('/personal/refer-a-friend') }],
    banner_url: atSite(pictureOf('banner-draw')),
    game_url: atPlatform(atSite, '/stamps'),
  };
}

/** A route about a member, who has to be the caller. */
export const onMember =
  (answer: (member: Member, context: RouteContext) => GatewayAnswer): Route =>
  (context) => {
    const { body, query, person, operator } = context;
    // The app names the member in one of three places. If none is filled, the text 'undefined'
    // matches no id, and the call ends in the same refusal as an unknown member or somebody
    // else's.
    const named = String(body.customerId ?? body.custId ?? query.customerId);
    const member = operator.rewards.members.find(({ id }) => String(id) === named);
    return member?.person === person.id
      ? answer(member, context)
      : refuse(403, 'This is not your membership', 'NOT_YOURS');
  };
