import { dueCaption } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { patterns, showDate } from '@/utils/dates';
import { amountOf, NO_AMOUNT_YET } from '@/utils/price';

type Bill = Pick<AccountListEntry, 'latestBilling' | 'latestDueUnbilledUsage'>;

/** What is to be paid on an account, and what to say about it. */
export function favouriteTexts({ latestBilling, latestDueUnbilledUsage }: Bill) {
  const { OutstandingAmount: text = NO_AMOUNT_YET } = latestDueUnbilledUsage;
  const { BillDate: billDate, BillDueDate: dueDate } = latestBilling ?? {};
  const amount = amountOf(text);
  if (amount === undefined) return { amount: '-.--', isDue: false };
  const request = `Please pay before ${showDate(dueDate, patterns.date)}`;
  return { amount: text, isDue: amount > 0, status: dueCaption({ amount, billDate, dueDate }, request) };
}
