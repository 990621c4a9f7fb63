import type { Bill } from '@/services/types/accounts';
import {
  billHistoryGraphData,
  billingTrendGraphData,
  compareTabroDate,
  dataDonutGraph,
} from '@/store/bills/billGraphUtils';

const bill = (BillDate: string, TotalDue: string, TotalCurrent = '10.00') =>
  ({ BillDate, TotalDue, TotalCurrent }) as Bill;

test('draws months oldest first, and names the newest amount and those that have no bar', () => {
  const bills = [
    bill('2024-04-15', '1,001,250.50', '1,000.00'),
    bill('2024-03-15', '-50.00'),
    bill('2024-02-15', '0.00'),
    bill('2024-01-15', '120.00'),
  ];
  expect(billHistoryGraphData(bills)).toEqual([
    { month: "Jan '24", due: 120, label: '', second: 10 },
    { month: "Feb '24", due: 0, label: 'RM0', second: 10 },
    { month: "Mar '24", due: 0, label: 'RM-50.00', second: 10 },
    { month: "Apr '24", due: 1001250.5, label: 'RM1001250.50', second: 1000 },
  ]);
  expect(bills[0]?.BillDate).toBe('2024-04-15');
});

test('a mobile account brings numbers, and what was paid', () => {
  expect(billingTrendGraphData([{ BillDate: '2024-01-15', TotalDue: 120.5, TotalPaid: 80 }])).toEqual([
    { month: "Jan '24", due: 120.5, label: 'RM120.5', second: 80 },
  ]);
});

test('the ring has a slice for all but the total, which is 0 when the bill names none', () => {
  const item = (title: string, amount: string, percentage: number) => ({ title, amount, percentage, colorCode: title });
  const charges = [item('Fee', '89.00', 70), item('Tax', '5.34', 4)];
  expect(dataDonutGraph([item('Total', '1.00', 100), ...charges, item('Total', '94.34', 100)])).toEqual({
    graphicColor: ['Fee', 'Tax'],
    graphicData: [70, 4],
    billAmount: '94.34',
  });
  expect(dataDonutGraph(charges).billAmount).toBe(0);
});

describe('a cached statement of 15 January 2024', () => {
  const cache = [{ billingAccountNo: 'A', billDateOtherFormat: '2024-01-15' }];
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2024-01-20', false],
    ['2024-02-14', false],
    ['2024-02-15', true],
    ['2024-03-10', false],
    ['2024-03-20', true],
    ['2025-01-10', false],
    ['2025-01-15', true],
  ])('is stale on %s: %s', (today, isStale) => {
    jest.useFakeTimers({ now: new Date(`${today}T12:00`) });
    expect(compareTabroDate(cache, 'A')).toBe(isStale);
    expect(compareTabroDate(cache, 'B')).toBe(false);
    expect(compareTabroDate([...cache, { billingAccountNo: 'C' }], 'A')).toBe(true);
  });
});
