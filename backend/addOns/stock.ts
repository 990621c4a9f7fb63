import type { StockStatus } from '@/services/types/addOns';
import type { Account } from '../accounts/accounts';

const LOW_UNITS = 3;
const RESERVATION_MS = 10 * 60_000;

interface Reservation {
  reservationNo: string;
  frontendOrderId: string;
  sku: string;
  until: number;
}

/** The warehouse of the smart devices. An account has one unit reserved at most, and not for long. */
export function makeStock(newReference: (kind: string) => string) {
  const units = new Map([
    ['TAB-11-12', 0],
    ['TV-60', 25],
    ['TAB-11-24', 40],
    ['TV-43', 2],
    ['PHONE-S', 30],
    ['HOME-START', 60],
    ['HOME-SECURE', 5],
  ]);
  const reservations = new Map<Account, Reservation>();
  const isAlive = ({ until }: Reservation) => until > Date.now();

  /** What is not reserved for others than this account. */
  const freeUnits = (sku: string, account?: Account) =>
    (units.get(sku) ?? 0) -
    [...reservations].filter(([holder, held]) => holder !== account && held.sku === sku && isAlive(held)).length;

  return {
    freeUnits,
    /** Nothing for a device that is not kept here. */
    statusOf(sku: string): StockStatus | undefined {
      if (!units.has(sku)) return undefined;
      if (freeUnits(sku) <= 0) return 'Out of Stock';
      return freeUnits(sku) <= LOW_UNITS ? 'Low Stock' : 'Available';
    },
    reserve(account: Account, sku: string) {
      if (freeUnits(sku, account) <= 0) return undefined;
      const numbers = { reservationNo: newReference('RS'), frontendOrderId: newReference('GV') };
      reservations.set(account, { ...numbers, sku, until: Date.now() + RESERVATION_MS });
      return numbers;
    },
    reservationOf(account: Account) {
      const reservation = reservations.get(account);
      return reservation && isAlive(reservation) ? reservation : undefined;
    },
    take(account: Account, sku: string, quantity: number) {
      reservations.delete(account);
      units.set(sku, (units.get(sku) ?? 0) - quantity);
    },
  };
}
