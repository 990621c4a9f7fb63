import dayjs, { type ConfigType } from 'dayjs';

import { DATA } from '@/config/countries';
import { toOptions } from '@/config/options';
import { states } from '@/config/states';

export const statePickerData = () => toOptions(states);

export const languagePickerData = () => toOptions(['English', 'Bahasa Melayu']);

/** All countries, or "Malaysia" alone where no other may be chosen. */
export const countryPickerData = (country?: string) =>
  toOptions(country === 'Malaysia' ? [country] : DATA.country_list);

type Order = 'a' | 'd';

const inOrder = <T>(list: T[], order: Order) => (order === 'a' ? list : [...list].reverse());

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * Years, their months and their days for a picker with three columns. Both ends count from this year, and the last one
 * is left out. No month is offered that has not begun.
 */
export function datePickerData(from: number, to: number, order: Order) {
  const now = dayjs();
  const months = (year: dayjs.Dayjs) =>
    upTo(year.isSame(now, 'year') ? now.month() + 1 : 12).map((index) => {
      const month = year.month(index);
      return {
        [month.format('MMMM')]: inOrder(
          upTo(month.daysInMonth()).map((day) => String(day + 1)),
          order,
        ),
      };
    });
  const years = upTo(to - from).map((index) => {
    const year = now.startOf('year').add(from + index, 'year');
    return { [year.year()]: inOrder(months(year), order) };
  });
  return inOrder(years, order);
}

/** The names of some months from a date on, or back from it when the count is negative. */
export function monthPickerData(count = 12, start: ConfigType = dayjs(), order: Order = 'a'): string[] {
  const labels = upTo(Math.abs(count)).map((index) =>
    dayjs(start)
      .add(index * Math.sign(count), 'month')
      .format('MMMM YYYY'),
  );
  return inOrder(labels, order);
}
