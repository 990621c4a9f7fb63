import type { AmountText, Bill, BillingRecord, Payment, Purchase } from '@/services/types/accounts';

interface Merged {
  date: string;
  amt: AmountText;
  /** Any kind of record may come with these. */
  ReceiptNumber?: string;
  URL?: string;
}

/** A bill, payment or purchase among the others of its account. */
export type TransactionRecord = Merged &
  ((Bill & { tag: 'billing' }) | (Payment & { tag: 'payment' }) | (Purchase & { tag: 'purchase' }));

const dayOf = ({ date }: Merged) => date.slice(0, 10);

/**
 * All that happened on an account on a known day, the newest first. On one day bills come before payments, purchases
 * last.
 */
export function transactionRecords(record: BillingRecord): TransactionRecord[] {
  const { BillingHistory, PaymentHistory, PurchaseHistory } = record;
  const all: TransactionRecord[] = [
    ...(BillingHistory ?? []).map((bill) => ({
      ...bill,
      tag: 'billing' as const,
      date: bill.BillDate && `${bill.BillDate} 00:00:00`,
      amt: bill.TotalDue,
    })),
    ...(PaymentHistory ?? []).map((payment) => ({
      ...payment,
      tag: 'payment' as const,
      date: payment.TransactionDatetime,
      amt: payment.PaymentAmount,
    })),
    ...(PurchaseHistory?.SubscriberAndPurchaseDetails ?? []).map((purchase) => ({
      ...purchase,
      tag: 'purchase' as const,
      date: purchase.PurchaseDate,
      amt: purchase.TotalAmount,
    })),
  ];
  return all.filter(({ date }) => date).sort((one, other) => dayOf(other).localeCompare(dayOf(one)));
}
