import type { BillingRecord } from '@/services/types/accounts';
import { toPriceFormat } from '@/utils/price';
import { type Account, type Bill, balanceCents, type Held, sumCents } from '../accounts/accounts';

// How the model's bills travel: amounts become texts here and nowhere else.

const DATE = 'YYYY-MM-DD';
const TIME = `${DATE} HH:mm:ss`;

export const amount = (cents: number) => toPriceFormat(cents / 100);

/** What only the owner sees besides the bills. */
const forOwner = ({ number, purchases, creditLimitCents, ...account }: Account): BillingRecord => {
  const usedCents = Math.max(0, balanceCents(account) + account.unbilledCents);
  return {
    PurchaseHistory: {
      SubscriberAndPurchaseDetails: purchases.map(({ date, cents, discountCents, product, line, lacksReceipt }) => ({
        PurchaseDate: date.format(TIME),
        TotalAmount: amount(cents),
        OriginalChargeAmount: amount(cents + discountCents),
        DiscountAmount: amount(discountCents),
        ProductName: product,
        MSISDN: line,
        ...(lacksReceipt && { URL: null }),
      })),
    },
    CreditUtilization: {
      AccountNo: number,
      CreditLimit: amount(creditLimitCents),
      ExposurePct: ((100 * usedCents) / creditLimitCents).toFixed(1),
      CreditUtilization: amount(usedCents),
    },
  };
};

/** Bills with what was to pay on their day, payments, and what is to pay now. */
export function toBillingRecord({ account, link }: Held, billAddress: (bill: string) => string): BillingRecord {
  const { number, bills, payments } = account;
  /** What was paid by the day of a bill; by now, when there is no such bill. */
  const paidBy = (bill?: Bill) => payments.filter(({ date }) => !bill || date.isBefore(bill.date));
  const dueOn = (index: number) => balanceCents({ bills: bills.slice(index), payments: paidBy(bills[index]) });

  return {
    BillingHistory: bills.map((bill, index) => ({
      BillNo: bill.number,
      BillDate: bill.date.format(DATE),
      BillDueDate: bill.dueDate.format(DATE),
      TotalDue: amount(dueOn(index)),
      TotalCurrent: amount(bill.cents),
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
      PaymentAmount: amount(cents),
      ReceiptNumber: receipt,
      AccountNo: number,
      PaymentMode: mode,
    })),
    LatestDueUnbilledUsage: {
      OutstandingAmount: amount(balanceCents(account)),
      UnbilledAmount: amount(account.unbilledCents),
    },
    ...(link ? {} : forOwner(account)),
  };
}
