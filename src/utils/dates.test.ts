import {
  daysDiffBetweenDates,
  differenceBetweenDates,
  formatDate,
  generateGreetings,
  readDate,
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

test.each([
  ['05 March 2024', 'DD MMM YYYY', '2024-03-05 00:00:00'],
  ['5 SEPT, 2024', 'DD MMMM YYYY', '2024-09-05 00:00:00'],
  ['5 Mar 2024 9:05 PM', 'DD MMM YYYY HH:mm A', '2024-03-05 21:05:00'],
  ['5 Mar 2024 12:5am', 'DD MMM YYYY h:m A', '2024-03-05 00:05:00'],
  ['05 Mar 2024', 'DD MMM YYYY hh:mm A', '2024-03-05 00:00:00'],
  ['3/5/2024 14:30:09', 'MM/DD/YYYY HH:mm:ss', '2024-03-05 14:30:09'],
  ['2024-03-05T12:30:00', 'YYYY-MM-DD hh:mm:ss', '2024-03-05 12:30:00'],
  ['2024-03-05 09:30 PM', 'YYYY-MM-DD', '2024-03-05 00:00:00'],
  ['19880229', 'YYYYMMDD', '1988-02-29 00:00:00'],
  ['2:30 pm', 'hh:mm A', '2025-03-20 14:30:00'],
  ['30 Feb 2024', 'DD MMM YYYY', undefined],
  ['13/05/2024', 'MM/DD/YYYY', undefined],
  ['05 Mac 2024', 'DD MMM YYYY', undefined],
  ['05 Mar', 'DD MMM YYYY', undefined],
  ['2024-03-05', 'DD MMM YYYY', undefined],
  ['25:00', 'HH:mm', undefined],
  [null, 'HH:mm', undefined],
])('reads %p by the pattern %s as %p', (text, pattern, moment) =>
  expect(readDate(text, pattern)?.format('YYYY-MM-DD HH:mm:ss')).toBe(moment),
);
