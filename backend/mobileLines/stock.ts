import { makeLocks } from './locks';
import type { Transaction } from './transactions';

/** The devices in the warehouse, by their stock-keeping codes. */
export function makeStock(settings: { lockMs: number }, atStart: Record<string, number>) {
  const units = new Map(Object.entries(atStart));
  const locks = makeLocks(settings);
  const left = (sku: string, transaction?: Transaction) => (units.get(sku) ?? 0) - locks.count(sku, transaction);

  return {
    /** What can still be had: a locked device can't. */
    amountOf: (sku: string) => Math.max(0, left(sku)),

    /** Keeps so many units for a transaction, when there are enough. A repeat renews the lock. */
    lock(transaction: Transaction, sku: string, count = 1): boolean {
      if (transaction.isClosed || left(sku, transaction) < count) return false;
      locks.put(transaction, sku, count);
      return true;
    },

    release: locks.release,
    holds: (transaction: Transaction, sku: string) => locks.heldBy(transaction).includes(sku),

    /** One unit leaves the warehouse for a transaction's order. */
    take(transaction: Transaction, sku: string): void {
      locks.release(transaction, sku);
      units.set(sku, (units.get(sku) ?? 0) - 1);
    },
  };
}
