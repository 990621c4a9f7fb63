import type { Bill } from '@/services/types/accounts';
import { billHistoryGraphData, billingTrendGraphData } from '@/store/bills/billGraphUtils';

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
