import { getLatestBPNotReady } from '@/store/accounts/accountInfoUtils';
import { type AccountListEntry, NO_AMOUNT_YET } from '@/store/accounts/accountUtils';
import { patterns, showDate } from '@/utils/dates';
import { amountOf } from '@/utils/price';

type Bill = Pick<AccountListEntry, 'latestBilling' | 'latestDueUnbilledUsage'>;

/** What is to be paid on an account, and what to say about it. */
export function favouriteTexts({ latestBilling: bill, latestDueUnbilledUsage }: Bill) {
  const { OutstandingAmount: due = NO_AMOUNT_YET } = latestDueUnbilledUsage;
  const amount = amountOf(due);
  return {
    amount: amount === undefined ? '-.--' : due,
    isDue: amount !== undefined && amount > 0,
    status: amount === undefined ? undefined : statusOf(amount, due, bill),
  };
}

function statusOf(amount: number, text: string, bill: Bill['latestBilling']): string | undefined {
  if (amount < 0) return 'Paid Extra';
  if (text === '0.00') return 'All Clear';
  const dueDate = showDate(bill?.BillDueDate, patterns.date);
  const isAsked = amount > 0 && dueDate && getLatestBPNotReady(bill?.BillDate, bill?.BillDueDate);
  return isAsked ? `Please pay before ${dueDate}` : undefined;
}
