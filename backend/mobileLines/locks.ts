import type { Transaction } from './transactions';

interface Lock {
  transaction: Transaction;
  item: string;
  until: number;
}

/** What transactions keep from others for a while. A lock that has run out is as good as none. */
export function makeLocks(settings: { lockMs: number }) {
  let all: Lock[] = [];
  const live = () => all.filter(({ until }) => until > Date.now());

  /** Without an item, all that the transaction holds. */
  function release(transaction: Transaction, item?: string): void {
    all = live().filter((lock) => lock.transaction !== transaction || (item !== undefined && lock.item !== item));
  }

  return {
    release,
    /** In place of what the transaction held of the item, with its whole time. */
    put(transaction: Transaction, item: string, count = 1): void {
      release(transaction, item);
      all.push(...Array.from({ length: count }, () => ({ transaction, item, until: Date.now() + settings.lockMs })));
    },
    /** An item is named once for each unit. */
    heldBy: (transaction: Transaction) =>
      live()
        .filter((lock) => lock.transaction === transaction)
        .map(({ item }) => item),
    /** How many units of an item are locked, leaving out those of one transaction. */
    count: (item: string, except?: Transaction) =>
      live().filter((lock) => lock.item === item && lock.transaction !== except).length,
  };
}
