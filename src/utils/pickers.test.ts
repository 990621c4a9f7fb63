import { countryPickerData, datePickerData, monthPickerData } from '@/utils/pickers';

beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 2, 31) }));
afterAll(() => jest.useRealTimers());

test('offers every country as people write it and sends it as the back end does', () => {
  const countries = countryPickerData();
  expect(countries).toHaveLength(206);
  expect(countries[0]?.value).toBe('Malaysia');
  expect(countries).toContainEqual({ label: 'Trinidad & Tobago', value: 'Trinidad &amp; Tobago' });
  expect(countryPickerData('Malaysia')).toEqual([{ label: 'Malaysia', value: 'Malaysia' }]);
});

test('a date of birth is picked from the newest day back, none of them in a month to come', () => {
  const years = datePickerData(-120, 1, 'd');
  expect(years).toHaveLength(121);
  expect(years[0]?.[2025]?.map((month) => Object.keys(month)[0])).toEqual(['March', 'February', 'January']);
  expect(years[0]?.[2025]?.[1]?.February).toHaveLength(28);
  expect(years[1]?.[2024]?.[10]?.February?.[0]).toBe('29');
  expect(datePickerData(0, 1, 'a')[0]?.[2025]?.[0]?.January?.slice(0, 2)).toEqual(['1', '2']);
});

test('months follow one another also from the last day of a long one', () => {
  expect(monthPickerData(3)).toEqual(['March 2025', 'April 2025', 'May 2025']);
  expect(monthPickerData(-3, undefined, 'a')).toEqual(['March 2025', 'February 2025', 'January 2025']);
  expect(monthPickerData(2, '2024-12-31', 'd')).toEqual(['January 2025', 'December 2024']);
  expect(monthPickerData()).toHaveLength(12);
});
