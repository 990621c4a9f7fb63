import dayjs, { type Dayjs } from 'dayjs';

import { readDate } from '@/utils/dates';

export const DATE_PATTERN = 'DD/MM/YYYY';
export const DAYS_AHEAD = 30;

const LEAD_DAYS = 3;
const SUNDAY = 0;

export function isInstallationDay(day: Dayjs): boolean {
  const today = dayjs();
  const isInSpan =
    !day.isBefore(today.add(LEAD_DAYS, 'day'), 'day') && !day.isAfter(today.add(DAYS_AHEAD, 'day'), 'day');
  return isInSpan && day.day() !== SUNDAY;
}

/** A stored date, unless it can't be chosen any more: the app may have been open for days. */
export function stillOffered(date: string | null): string | null {
  const day = readDate(date, DATE_PATTERN);
  return day && isInstallationDay(day) ? date : null;
}
