import { listOf } from '@/services/answers';
import type { AmountText, Bill, BillingRecord, Payment, Purchase } from '@/services/types/accounts';
import { compareTexts } from '@/utils/text';

interface Merged {
  date: string;
  amt: AmountText;
  /** Any kind may come with these. */
  URL?: string | null;
  ReceiptNumber?: string;
}

/** A bill, payment or purchase among the others of its account. */
export type TransactionRecord = Merged &
  ((Bill & { tag: 'billing' }) | (Payment & { tag: 'payment' }) | (Purchase & { tag: 'purchase' }));

/** The records of each kind, in the order of the back end. One without its date has the empty text. */
export const recordsByKind = ({
  BillingHistory,
  PaymentHistory,
  PurchaseHistory,
}: BillingRecord): Record<TransactionRecord['tag'], TransactionRecord[]> => ({
  billing: listOf(BillingHistory).map((bill) => ({
    ...bill,
    tag: 'billing',
    date: bill.BillDate ? `${bill.BillDate} 00:00:00` : '',
    amt: bill.TotalDue,
  })),
  payment: listOf(PaymentHistory).map((payment) => ({
    ...payment,
    tag: 'payment',
    date: payment.TransactionDatetime ?? '',
    amt: payment.PaymentAmount,
  })),
  purchase: listOf(PurchaseHistory?.SubscriberAndPurchaseDetails).map((purchase) => ({
    ...purchase,
    tag: 'purchase',
    date: purchase.PurchaseDate ?? '',
    amt: purchase.TotalAmount,
  })),
});

const dayOf = ({ date }: Merged) => date.slice(0, 10);

/**
 * All that happened on an account on a known day, the newest first. On one day bills come before payments, purchases
 * last.
 */
export function transactionRecords(record: BillingRecord): TransactionRecord[] {
  const { billing, payment, purchase } = recordsByKind(record);
  const dated = [...billing, ...payment, ...purchase].filter(({ date }) => date);
  return dated.sort((one, other) => compareTexts(dayOf(other), dayOf(one)));
}
