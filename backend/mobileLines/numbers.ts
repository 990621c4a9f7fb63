import type { PortInStatus } from '@/services/types/mobileLines';
import type { Account } from '../accounts/accounts';
import { makeLocks } from './locks';
import type { Transaction } from './transactions';

/** Every fifth is a lucky one. */
const demoPool = () =>
  Array.from({ length: 25 }, (_, index) =>
    index % 5 === 2 ? `0115${200 + index}8888` : `0115${200 + index}${1037 + index * 311}`,
  );

/** The total that is answered, without a list, for a page past the end. */
const PAST_THE_END = 5000;

export const skuOfNumber = (number: string) => `SKU${number.slice(-7)}`;

/** All numbers that an account has, with those of its groups. */
export const linesOf = ({ services }: Account) =>
  services.flatMap(({ ServiceID, GroupMembers = [] }) => [
    ServiceID,
    ...GroupMembers.map((one) => one.MemberServiceID),
  ]);

/** The free numbers of the operator, and what it knows of other operators' numbers. */
export function makeNumbers(settings: { lockMs: number }, accounts: Account[]) {
  const pool = new Set(demoPool());
  const locks = makeLocks(settings);
  const holds = (transaction: Transaction, number: string) => locks.heldBy(transaction).includes(number);

  return {
    holds,

    /** The free numbers that contain some digits, from a position on. */
    search(digits: string, from: number, count: number): { total: number; numbers?: string[] } {
      const matches = [...pool].filter((number) => number.includes(digits) && locks.count(number) === 0);
      if (matches.length > 0 && from >= matches.length) return { total: PAST_THE_END };
      return { total: matches.length, numbers: matches.slice(from, from + count) };
    },

    /** Keeps a number for a transaction, unless it is taken or that has all its lines. A repeat renews the lock. */
    reserve(transaction: Transaction, number: string): boolean {
      if (transaction.isClosed || !pool.has(number) || locks.count(number, transaction) > 0) return false;
      const others = locks.heldBy(transaction).filter((held) => held !== number);
      if (others.length >= transaction.linesAllowed) {
        // A sign-up never gives back the numbers of the carts that it has left: the oldest makes room.
        const [oldest] = others;
        if (transaction.kind !== 'signUp' || !oldest) return false;
        locks.release(transaction, oldest);
      }
      locks.put(transaction, number);
      return true;
    },

    release: locks.release,

    /** The number leaves the pool for a transaction's order. */
    take(transaction: Transaction, number: string): void {
      locks.release(transaction, number);
      pool.delete(number);
    },

    /** By the last digit: 2 is the operator's own, 3 can't be had, 5 is with a second operator. */
    portInStatus(number: string): Required<PortInStatus> {
      const isOwn = pool.has(number) || accounts.flatMap(linesOf).includes(number);
      if (isOwn || number.endsWith('2')) return { Status: 'SUCCESS', TelcoName: 'yolu' };
      if (number.endsWith('3') || !/^0\d{9,10}$/.test(number)) return { Status: 'NOT AVAILABLE', TelcoName: '' };
      return { Status: 'AVAILABLE', TelcoName: number.endsWith('5') ? 'Rimba Mobile' : 'Selat Telecom' };
    },

    /** Those that end in 4 are in another order. */
    hasOpenOrder: (number: string) => number.endsWith('4'),
  };
}
