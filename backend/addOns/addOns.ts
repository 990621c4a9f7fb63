import type { AddonEligibility } from '@/services/types/addOns';
import type { Account } from '../accounts/accounts';
import type { Visit } from '../activity/activities';
import type { Kind } from './devices';
import { makeStock } from './stock';

/** How many units of each kind an account may order. Both kinds of mesh count as one. */
const allowance = { MESH: 2, ZPB: 1, ZPBRM0: 1, SMARTDEVICE: 3, SMARTHOME: 1 };

const countedAs = (kind: Kind) => (kind === 'MESH6' ? 'MESH' : kind);

/** Who is turned away whatever they have ordered, by account and kind. */
const turnedAway: Record<string, Pick<AddonEligibility, 'count' | 'errorMsg'>> = {
  '1000100021 SMARTDEVICE': { count: 0, errorMsg: 'Smart devices are for accounts that are older than six months.' },
  '1234567890 ZPB': { count: 2 },
};

/** Only one household is on a network that is fit for it. */
export const mayHaveMesh6 = ({ customer }: Account) => customer.person === 'aina';

/** An installation that is being planned. It has the number of its order before that is placed. */
interface Installation {
  orderNumber: string;
  appointment?: Visit & { activityId: string };
}

/** What the operator holds of the orders for add-ons. An order stays open for `addOnOrderMs`. */
export function makeAddOns(settings: { addOnOrderMs: number }, newReference: (kind: string) => string) {
  const ordered = new Map<string, number>();
  const openOrders = new Map<Account, { placedAt: number; complete: () => void }>();
  const keyOf = ({ number }: Account, kind: Kind) => `${number} ${countedAs(kind)}`;

  /** Counts units against the allowance. */
  const countUnits = (account: Account, kind: Kind, quantity: number) =>
    ordered.set(keyOf(account, kind), (ordered.get(keyOf(account, kind)) ?? 0) + quantity);

  /** Completes the orders whose time is up. Whoever tells of orders or of what they bring calls it first. */
  function settle(): void {
    for (const [account, { placedAt, complete }] of openOrders) {
      if (Date.now() - placedAt < settings.addOnOrderMs) continue;
      openOrders.delete(account);
      complete();
    }
  }

  return {
    stock: makeStock(newReference),
    installations: new Map<Account, Installation>(),
    /** The addresses that were typed for a delivery: who typed them, by their ids. */
    addresses: new Map<string, string>(),
    settle,
    countUnits,
    hasOpenOrder(account: Account) {
      settle();
      return openOrders.has(account);
    },
    eligibility(account: Account, kind: Kind): AddonEligibility & { count: number } {
      const refusal = kind === 'MESH6' && !mayHaveMesh6(account) ? {} : turnedAway[keyOf(account, kind)];
      if (refusal) return { eligibility: false, count: 0, ...refusal };
      const count = allowance[countedAs(kind)] - (ordered.get(keyOf(account, kind)) ?? 0);
      if (count > 0) return { eligibility: true, count };
      return { eligibility: false, count, errorMsg: 'This account has all add-ons of this kind that it may have.' };
    },
    /** Holds an order open. */
    place: (account: Account, complete: () => void) => void openOrders.set(account, { placedAt: Date.now(), complete }),
  };
}
