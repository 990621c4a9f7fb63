/*
 * Breaks the total of a bill, in cents, down into the fee, tax and charges that a statement shows.
 * `toStatement` first takes the service tax out of the total, then hands the bare fee to
 * `prorate`, whose charges have to add up to that same fee. Amounts stay whole cents until
 * `groupedAmount` turns them into text.
 */
import type { Dayjs } from 'dayjs';

import type { BillDetails, BillStatement, SubscriptionCharge } from '@/services/types/bills';
import type { Bill } from '../accounts/accounts';
import { groupedAmount } from '../core/money';

const SERVICE_TAX = 0.06;
const DAY = 'DD MMM YYYY';

const colours = ['#EE7936', '#51B2F9', '#3DBF3A', '#292929'];

function charge(
  title: string,
  sliderType: 'half' | 'full',
  from: Dayjs,
  until: Dayjs,
  cents: number,
): SubscriptionCharge {
  // `until` is the first day after the period: from 1 March until 16 March reads '15 days' and
  // ends on 15 March.
  return {
    title,
    period: sliderType === 'full' ? '1 month' : `${until.diff(from, 'day')} days`,
    startDate: from.format(DAY),
    endDate: until.subtract(1, 'day').format(DAY),
    sliderType,
    amount: groupedAmount(cents),
  };
}

/** The charges that add up to the fee of a month in whose middle a package began. */
function prorate({ date, newPackage }: Bill, feeCents: number): Omit<BillDetails, 'billAttribute'> {
  const began = date.subtract(15, 'day');
  const lastMonth = (title: string, cents: number) => charge(title, 'full', date.subtract(1, 'month'), date, cents);
  const itsRest = (title: string, cents: number) => charge(title, 'half', began, date, cents);
  const { name = '', previous } = newPackage ?? {};
  const charges = { newSubscriptionDate: name && began.format(DAY), newSubscriptionTitle: name };

  if (previous) {
    // The three amounts come to the new fee: 10000 before and 12000 now give 10000 - 5000 + 7000 =
    // 12000.
    const rebate = Math.round(previous.cents / 2);
    return {
      ...charges,
      previousSubscriptionTitle: previous.name,
      previousSubscription: [lastMonth('Monthly Fee', previous.cents), itsRest('Rebate', -rebate)],
      newSubscription: [itsRest('Prorated Fee', feeCents - previous.cents + rebate)],
    };
  }
  // The advance is the remainder, which keeps the sum exact: 10000 splits into 3333 and 6667.
  const third = Math.round(feeCents / 3);
  const inAdvance = charge('Advance Fee', 'full', date, date.add(1, 'month'), feeCents - third);
  return {
    ...charges,
    previousSubscriptionTitle: '',
    previousSubscription: [],
    newSubscription: newPackage ? [itsRest('Prorated Fee', third), inAdvance] : [],
  };
}

/** What a bill is made of. */
export function toStatement(bill: Bill): BillStatement {
  const { date, cents, oneOff, newPackage } = bill;
  const subscribed = cents - (oneOff?.cents ?? 0);
  // The total includes the tax, and a one-off item bears none: 10600 gives a fee of 10000 and a
  // tax of 600. The tax is what remains, so rounding can't make the parts miss the total.
  const fee = Math.round(subscribed / (1 + SERVICE_TAX));
  const parts = [
    { title: 'Monthly Fee', cents: fee },
    ...(oneOff ? [oneOff] : []),
    { title: 'Service Tax', cents: subscribed - fee },
    { title: 'Total', cents },
  ];
  return {
    billDate: date.format(DAY),
    billType: newPackage ? (newPackage.previous ? 'UP' : 'NS') : '',
    billDetails: {
      billAttribute: parts.map((part, index) => ({
        title: part.title,
        amount: groupedAmount(part.cents),
        colorCode: colours[index] ?? '',
        percentage: Math.round((100 * part.cents) / cents),
      })),
      ...prorate(bill, fee),
    },
  };
}
