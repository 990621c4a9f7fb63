import dayjs from 'dayjs';
import type { Bill, BillingRecord } from '@/services/types/accounts';
import type { BillAttributeItem } from '@/services/types/bills';
import type { TabroStatement } from '@/store/bills/tabroCache';
import { readDay } from '@/utils/dates';
import { compareTexts } from '@/utils/text';

type Trend = NonNullable<BillingRecord['BillingTrend']>[number];

/** A month of a bill chart. */
export interface BillMonth {
  /** As in "Jan '24". */
  month: string;
  /** The height of the bar: credit has none. */
  due: number;
  label: string;
  /** The height of the bar beside it. */
  second: number;
}

interface Row {
  BillDate: string;
  due: string | number;
  second: string | number;
}

const plain = (amount: string | number) => String(amount).replaceAll(',', '');
const heightOf = (amount: string | number) => Math.max(0, Number(plain(amount)) || 0);

/**
 * Oldest first, without those that lack their date or amount. Only the newest month says its amount, and those whose bar
 * can't be seen.
 */
const toMonths = (rows: Row[]): BillMonth[] =>
  rows
    .filter(({ BillDate, due }) => BillDate && due != null)
    .sort((one, other) => compareTexts(one.BillDate, other.BillDate))
    .map(({ BillDate, due, second }, index, months) => {
      const amount = Number(plain(due));
      const isLabelled = index === months.length - 1 || amount <= 0;
      return {
        month: readDay(BillDate)?.format("MMM 'YY") ?? '',
        due: heightOf(due),
        label: isLabelled ? `RM${amount === 0 ? 0 : plain(due)}` : '',
        second: heightOf(second),
      };
    });

/** What each bill came to, beside the charges of its month. */
export const billHistoryGraphData = (bills: Bill[]) =>
  toMonths(bills.map(({ BillDate, TotalDue, TotalCurrent }) => ({ BillDate, due: TotalDue, second: TotalCurrent })));

/** The same of a mobile account, beside what was paid. */
export const billingTrendGraphData = (trend: Trend[]) =>
  toMonths(trend.map(({ BillDate, TotalDue, TotalPaid }) => ({ BillDate, due: TotalDue, second: TotalPaid })));

export const isTotal = ({ title }: BillAttributeItem) => title === 'Total';

/** The parts of a bill without their sum. */
export const chargesOf = (items: BillAttributeItem[]) => items.filter((item) => !isTotal(item));

/** The slices of a bill's ring, and the amount in its middle. */
export const dataDonutGraph = (items: BillAttributeItem[]) => ({
  graphicColor: chargesOf(items).map(({ colorCode }) => colorCode),
  graphicData: chargesOf(items).map(({ percentage }) => percentage),
  billAmount: items.findLast(isTotal)?.amount ?? 0,
});

/**
 * Whether an account's cached statement is stale: from its bill's day on, in every later month. One statement without
 * its date puts all in doubt.
 */
export function compareTabroDate(statements: TabroStatement[], accountId: string): boolean {
  const today = dayjs();
  return statements.some(({ billingAccountNo, billDateOtherFormat }) => {
    const billed = readDay(billDateOtherFormat);
    if (!billed) return true;
    return billingAccountNo === accountId && today.date() >= billed.date() && today.isAfter(billed, 'month');
  });
}
