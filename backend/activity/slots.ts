import dayjs, { type Dayjs } from 'dayjs';

import type { AppointmentSlot } from '@/services/types/activity';
import { slotPatterns } from '@/store/activity/appointmentSlotUtils';
import type { HomeOrder, Visit } from './activities';

const SUNDAY = 0;
const DAYS = 30;
const VISIT_MINUTES = 150;

/** The hours in which the visits of a day begin, each at half past. */
const sessions = { morning: 9, noon: 12, afternoon: 15 };

export function visitOn(day: Dayjs, session: keyof typeof sessions): Visit {
  const start = day.startOf('day').hour(sessions[session]).minute(30);
  return { start, end: start.add(VISIT_MINUTES, 'minute') };
}

/** Some days from today, or one more where that is a Sunday. */
export function workingDay(days: number): Dayjs {
  const day = dayjs().add(days, 'day');
  return day.day() === SUNDAY ? day.add(1, 'day') : day;
}

/** When an order can be installed, from tomorrow on. Its appointment is always among them: a confirmation names it. */
export function visitsFor({ appointment }: HomeOrder): Visit[] {
  const free = Array.from({ length: DAYS }, (_, days) => dayjs().add(days + 1, 'day'))
    .filter((day) => day.day() !== SUNDAY)
    .flatMap((day) => (['morning', 'noon', 'afternoon'] as const).map((session) => visitOn(day, session)));
  return !appointment || free.some(({ start }) => start.isSame(appointment.start)) ? free : [appointment, ...free];
}

/** The id of a slot is good for one order only. */
export const toSlot = ({ orderNumber }: HomeOrder, { start, end }: Visit): AppointmentSlot => ({
  SlotStart: start.format(slotPatterns.moment),
  SlotEnd: end.format(slotPatterns.moment),
  AppointmentId: `${orderNumber}-${start.format('YYYYMMDDHH')}`,
});
