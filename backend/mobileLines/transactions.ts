import type { Person } from '../identity/people';
import type { SignUp } from '../mobileSignUp/signUp';
import type { Checkout } from './checkout/checkout';

/** One mobile order, from the validity check that opened it. Locks and payments name it by its id. */
export interface Transaction {
  id: string;
  /** The id of the demo person. */
  person: string;
  kind: 'device' | 'planChange' | 'supplementaryLines' | 'signUp';
  /** How many new numbers it may hold at a time. */
  linesAllowed: number;
  /** The line that the check was about, when it named one. */
  line?: string;
  /** Ordered or cancelled: it takes no more locks. */
  isClosed: boolean;
  signUp?: SignUp;
  /** The record of an existing customer's order. */
  checkout?: Checkout;
}

type Opening = Pick<Transaction, 'kind'> & Partial<Pick<Transaction, 'linesAllowed' | 'line'>>;

export function makeTransactions(newReference: (kind: string) => string) {
  const all: Transaction[] = [];
  return {
    all,

    open(person: Person, opening: Opening): Transaction {
      const transaction = { id: newReference('MT26'), person: person.id, linesAllowed: 0, isClosed: false, ...opening };
      all.push(transaction);
      return transaction;
    },

    /** The transaction that a request names, when it is the caller's own. */
    find: (person: Person, id: unknown) => all.find((one) => one.id === id && one.person === person.id),
  };
}
