import dayjs from 'dayjs';

import type { Bill, Payment } from '../accounts/accounts';

const DAYS_TO_PAY = 21;
const DAYS_UNTIL_PAID = 10;

interface Months {
  /** What each month cost, the newest first. */
  cents: number[];
  /** Comes on top in the newest month. */
  oneOff?: Bill['oneOff'];
  /** Began in the newest month. */
  newPackage?: Bill['newPackage'];
  /** When the newest bill is due, counted from today. */
  dueInDays: number;
  /** How many of the newest bills are still to pay. */
  unpaid?: number;
  /** How much more than asked was paid last. */
  extraCents?: number;
  /** The newest bill's document is still being made. */
  isDocumentPending?: boolean;
}

/** Monthly bills and the payments for them. */
export function monthly(
  account: string,
  { cents, oneOff, newPackage, dueInDays, unpaid = 1, extraCents = 0, isDocumentPending }: Months,
) {
  const newest = dayjs()
    .startOf('day')
    .add(dueInDays - DAYS_TO_PAY, 'day');
  const bills: Bill[] = cents.map((amount, month) => {
    const date = newest.subtract(month, 'month');
    return {
      number: `${account}${date.format('YYMM')}`,
      date,
      dueDate: date.add(DAYS_TO_PAY, 'day'),
      cents: month === 0 ? amount + (oneOff?.cents ?? 0) : amount,
      ...(month === 0 && { oneOff, newPackage }),
      hasDocument: !(isDocumentPending && month === 0),
    };
  });
  const payments: Payment[] = bills.slice(unpaid).map((bill, index) => ({
    receipt: `R${bill.number}`,
    date: bill.date.add(DAYS_UNTIL_PAID, 'day').hour(9).minute(30),
    cents: bill.cents + (index === 0 ? extraCents : 0),
    mode: 'Online Banking',
  }));
  return { bills, payments };
}
