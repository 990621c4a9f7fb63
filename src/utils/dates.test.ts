import {
  daysDiffBetweenDates,
  differenceBetweenDates,
  formatDate,
  generateGreetings,
  sortRecordBydateCreated,
} from '@/utils/dates';

beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 2, 20, 15, 30) }));
afterAll(() => jest.useRealTimers());

test('counts the days since the later of two dates', () => {
  expect(formatDate(new Date(2025, 0, 5, 23, 59))).toBe('2025-01-05');
  expect(differenceBetweenDates('2025-03-10', new Date(2025, 2, 7))).toBe(10);
  expect(differenceBetweenDates('2024-03-10', new Date(2025, 2, 7, 22))).toBe(13);
  expect(daysDiffBetweenDates('2025-03-20', '2025-03-20')).toBe(0);
  expect(daysDiffBetweenDates(new Date(2025, 2, 20, 1), new Date(2025, 2, 20))).toBe(1);
});

test.each([
  ['02:59 am', 'Night'],
  ['3:00 am', 'Morning'],
  ['11:59 AM', 'Morning'],
  ['12:00 pm', 'Afternoon'],
  ['03:00 pm', 'Evening'],
  ['07:59 pm', 'Evening'],
  ['11:30 pm', 'Night'],
  ['12:00 am', 'Night'],
  ['soon', true],
])('calls %s %p', (time, greeting) => expect(generateGreetings(time)).toBe(greeting));

test('sorts records by when they were made, unreadable ones last', () => {
  const dates = [
    '03 Mar 2025 09:00 AM',
    'soon',
    '03 Mar 2025 13:00 PM',
    '28 Dec 2024 12:30 AM',
    '28 Dec 2024 01:00 AM',
  ];
  const records = dates.map((dateCreated) => ({ dateCreated }));
  expect(sortRecordBydateCreated(records)).toBe(records);
  expect(records.map(({ dateCreated }) => dates.indexOf(dateCreated))).toEqual([2, 0, 4, 3, 1]);
});
