/*
 * Models the apps that an account holds and turns them into the entitlements that clients read. A
 * held app is an offer with a state, and that state decides which fields of the entitlement differ
 * from those of a running app. Routes test states through `isWaiting` and `maySwitch`, and
 * `demoApps` builds the starting set from rows of plain data.
 */
import dayjs, { type Dayjs } from 'dayjs';

import type { StreamingAppEntitlement } from '@/utils/products/streamingApps';
import type { AtSite } from '../core/sitePages';
import { type Offer, offerOf, type PartnerId, SWAP_PLAN, toEntry } from './catalogue';

/** Every state that an app of an account can be in, as its entitlement tells it. */
const states = {
  /** With the others of its plan. */
  waitsInGroup: { ottActivateStatus: 'Activate', ottActivateType: 'Group', ottStatus: 'Inactive' },
  waitsForOrder: { ottActivateStatus: 'Activate' },
  /** For a visit to the partner's page. */
  waitsAtPartner: { ottActivateStatus: 'Activate' },
  running: {},
  switchable: { swapAvailable: 'yes', swapMode: 'Switch' },
  switchFailed: { swapAvailable: 'yes', swapMode: 'Re-Switch', ottStatus: 'Swap_Retry', ottPlanStatus: 'Swap_Retry' },
  switching: { ottStatus: 'Inactive', swapped: 'yes', swappedOttTxnId: 7900 },
  switched: { ottActivateStatus: 'Swapped', ottStatus: 'Swapped', swapped: 'yes' },
  ended: { ottStatus: 'Inactive', ottPlanStatus: 'Inactive' },
} satisfies Record<string, Partial<StreamingAppEntitlement>>;

export interface HeldApp {
  offer: Offer;
  state: keyof typeof states;
  /**
   * Names this holding in a request to switch, where the offer alone is not used to find it.
   */
  txnId: number;
  loginId?: string;
  /**
   * When it is missing, the start and expiry dates are both null.
   */
  since?: Dayjs;
}

/**
 * Goes by the prefix, so a new state whose name begins with `waits` counts as pending without a
 * change here.
 */
export const isWaiting = ({ state }: HeldApp) => state.startsWith('waits');
/**
 * True for `switchable` and `switchFailed`, the states that carry a `swapMode`. `switched` has
 * none, so an app can't be switched twice.
 */
export const maySwitch = ({ state }: HeldApp) => 'swapMode' in states[state];

/** Takes the request to activate an app on its partner's page. */
export const ACTIVATION_LINK = '/ott/api/activate';

/**
 * A twelve-hour clock with AM or PM, so midnight is written as 12:00:00 AM. A missing date gives
 * null, not undefined.
 */
const written = (date?: Dayjs) => date?.format('MM/DD/YYYY hh:mm:ss A') ?? null;

export function toEntitlement(app: HeldApp, atSite: AtSite): StreamingAppEntitlement {
  const { offer, state, since } = app;
  // A switch falls on the turn of the month. On 15 March the swap start is 1 April 12:00:00 AM,
  // and the swap expiry one second earlier, 31 March 11:59:59 PM. Other states get null for both.
  const nextMonth = maySwitch(app) ? dayjs().add(1, 'month').startOf('month') : undefined;
  // The fields describe a running app first, and the state's own are spread last to override them.
  // With the spread any earlier, `switchFailed` would lose its `Swap_Retry` to `Active`.
  return {
    ...toEntry(offer, atSite),
    ottUserId: app.loginId ?? 'N/A',
    ottTxnId: app.txnId,
    ottActivateStatus: 'Watch',
    ottActivateType: 'Self',
    ottStatus: 'Active',
    ottPlanStatus: 'Active',
    ottPlanType: offer.type,
    ottPlanName: `zelvo tv ${offer.type.toLowerCase()}`,
    bundleType: offer.type,
    ottStartDate: written(since),
    ottExpiryDate: written(offer.type === 'Ala Carte' ? undefined : since?.add(2, 'year')),
    swapOttStartDate: written(nextMonth),
    swapOttExpiryDate: written(nextMonth?.subtract(1, 'second')),
    swapAvailable: 'no',
    swapMode: '',
    swapped: 'no',
    ottSwapPlanId: nextMonth ? SWAP_PLAN : null,
    swappedOttTxnId: 0,
    ottActivationLink: state === 'waitsAtPartner' ? atSite(ACTIVATION_LINK) : '',
    ottUniversalLink: atSite(`/ott/partner/${offer.partner}`),
    showChangePlan: offer.partner === 'netflix',
    ...states[state],
  };
}

/**
 * `monthsAgo` sets the start date relative to now; 0 counts like a missing one, as `demoApps`
 * tests it for truth.
 */
type Row = [plan: string, partner: PartnerId, state: HeldApp['state'], loginId?: string, monthsAgo?: number];

/**
 * Keyed by account number; an account that is not listed starts with no apps.
 */
const demo: Record<string, Row[]> = {
  '1000100001': [
    ['P1', 'netflix', 'running', 'aina@example.com', 13],
    ['P1', 'disney', 'running', '0198765432', 12],
    ['P1', 'cinevo', 'waitsAtPartner'],
    ['P1', 'arenix', 'switchable', 'aina.sport@example.com', 9],
    ['P1', 'dokuvi', 'switchFailed', 'aina.learns@example.com', 7],
    ['P1', 'layaro', 'switching', 'aina.rahman@zelvo', 6],
    ['P2', 'viewlo', 'waitsInGroup'],
    ['P2', 'dramora', 'waitsInGroup'],
    ['P20', 'kidolo', 'waitsForOrder'],
    ['P7', 'animvo', 'running', 'aina.anime@example.com', 3],
    ['P7', 'melodo', 'ended', '0123456789', 11],
  ],
  '1000100021': [
    ['P4', 'viewlo', 'waitsInGroup'],
    ['P4', 'dramora', 'waitsInGroup'],
  ],
};

/** What an account has when the operator starts. */
export const demoApps = (accountNumber: string, newTxnId: () => number): HeldApp[] =>
  (demo[accountNumber] ?? []).map(([plan, partner, state, loginId, monthsAgo]) => ({
    offer: offerOf(plan, partner),
    state,
    txnId: newTxnId(),
    loginId,
    since: monthsAgo ? dayjs().subtract(monthsAgo, 'month') : undefined,
  }));
