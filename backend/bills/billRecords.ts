/*
 * Turns an account and its bills into the record that the app reads. toBillingRecord works out
 * what was due on the day of each bill from the bills and payments alone, then adds forOwner's
 * part unless the account is only linked. Bills must come newest first, as both the slices and the
 * neighbouring index rely on it.
 */
import type { BillingRecord } from '@/services/types/accounts';
import { type Account, type Bill, balanceCents, type Held, sumCents } from '../accounts/accounts';
import { groupedAmount } from '../core/money';

// How the model's bills travel: amounts become texts here and nowhere else.

const DATE = 'YYYY-MM-DD';
const TIME = `${DATE} HH:mm:ss`;

/** What only the owner sees besides the bills. */
const forOwner = ({ number, purchases, creditLimitCents, ...account }: Account): BillingRecord => {
  // Billed and unbilled amounts count together. An overpaid account would come out below zero and
  // is shown as using nothing.
  const usedCents = Math.max(0, balanceCents(account) + account.unbilledCents);
  return {
    PurchaseHistory: {
      SubscriberAndPurchaseDetails: purchases.map(({ date, cents, discountCents, product, line, lacksReceipt }) => ({
        PurchaseDate: date.format(TIME),
        TotalAmount: groupedAmount(cents),
        OriginalChargeAmount: groupedAmount(cents + discountCents),
        DiscountAmount: groupedAmount(discountCents),
        ProductName: product,
        MSISDN: line,
        ...(lacksReceipt && { URL: null }),
      })),
    },
    CreditUtilization: {
      AccountNo: number,
      CreditLimit: groupedAmount(creditLimitCents),
      ExposurePct: ((100 * usedCents) / creditLimitCents).toFixed(1),
      CreditUtilization: groupedAmount(usedCents),
    },
  };
};

/** Bills with what was to pay on their day, payments, and what is to pay now. */
export function toBillingRecord({ account, link }: Held, billAddress: (bill: string) => string): BillingRecord {
  const { number, bills, payments } = account;
  /** What was paid by the day of a bill; by now, when there is no such bill. */
  const paidBy = (bill?: Bill) => payments.filter(({ date }) => !bill || date.isBefore(bill.date));
  // Takes this bill and all older ones, with the payments made before its date. Of three bills,
  // index 1 balances the last two and leaves out whatever was paid later.
  const dueOn = (index: number) => balanceCents({ bills: bills.slice(index), payments: paidBy(bills[index]) });

  // A linked account gets 'NA' for a document, as does a bill without one. In the trend, TotalPaid
  // is what was paid from this bill's date until the next newer bill. The newest has no such
  // neighbour: index -1 gives undefined, and paidBy then takes every payment up to now.
  return {
    BillingHistory: bills.map((bill, index) => ({
      BillNo: bill.number,
      BillDate: bill.date.format(DATE),
      BillDueDate: bill.dueDate.format(DATE),
      TotalDue: groupedAmount(dueOn(index)),
      TotalCurrent: groupedAmount(bill.cents),
      URL: bill.hasDocument && !link ? billAddress(bill.number) : 'NA',
      AccountNo: number,
      InvoiceId: `I${bill.number}`,
    })),
    BillingTrend:
      account.customer.system === 'QUASOR'
        ? bills.map((bill, index) => ({
            BillDate: bill.date.format(DATE),
            TotalDue: dueOn(index) / 100,
            TotalPaid: (sumCents(paidBy(bills[index - 1])) - sumCents(paidBy(bill))) / 100,
          }))
        : undefined,
    PaymentHistory: payments.map(({ receipt, date, cents, mode }) => ({
      TransactionDatetime: date.format(TIME),
      PaymentAmount: groupedAmount(cents),
      ReceiptNumber: receipt,
      AccountNo: number,
      PaymentMode: mode,
    })),
    LatestDueUnbilledUsage: {
      OutstandingAmount: groupedAmount(balanceCents(account)),
      UnbilledAmount: groupedAmount(account.unbilledCents),
    },
    ...(link ? {} : forOwner(account)),
  };
}
