import dayjs, { type Dayjs } from 'dayjs';

import { listOf } from '@/services/answers';
import type { AppointmentSlot } from '@/services/types/activity';
import { readDate } from '@/utils/dates';

/** How the systems of appointments write dates and times. */
export const slotPatterns = {
  day: 'MM/DD/YYYY',
  time: 'HH:mm:ss',
  moment: 'MM/DD/YYYY HH:mm:ss',
  appointmentDate: 'DD MMMM YYYY',
  appointmentTime: 'hh:mm A',
  choiceTime: 'hh:mm a',
  /** Twelve hours without am or pm: only its day is of use. */
  choiceDate: 'MM-DD-YYYY hh:mm:ss',
} as const;

/** A slot as the screens show and hold it. */
export interface SlotChoice {
  startTime: string;
  endTime: string;
  slotStartDate: string;
  slotEndDate: string;
  appointmentId: string | null;
}

type Slots = readonly AppointmentSlot[] | null | undefined;

interface ReadSlot extends AppointmentSlot {
  start: Dayjs;
  end: Dayjs;
}

/** The slots that begin and end on a day, which has to be written in its pattern letter for letter. */
const slotsOn = (day: string | undefined, pattern: string, slots: Slots): ReadSlot[] =>
  listOf(slots).flatMap((slot) => {
    const start = readDate(slot.SlotStart, slotPatterns.moment);
    const end = readDate(slot.SlotEnd, slotPatterns.moment);
    return start && end && start.format(pattern) === day && end.format(pattern) === day ? { ...slot, start, end } : [];
  });

const toChoice = ({ start, end, AppointmentId }: ReadSlot): SlotChoice => ({
  startTime: start.format(slotPatterns.choiceTime),
  endTime: end.format(slotPatterns.choiceTime),
  slotStartDate: start.format(slotPatterns.choiceDate),
  slotEndDate: end.format(slotPatterns.choiceDate),
  appointmentId: AppointmentId,
});

/** The slots of a day such as "03/12/2024", in the back end's order. */
export const getSlotListByDate = (day: string, slots: Slots): SlotChoice[] =>
  slotsOn(day, slotPatterns.day, slots).map(toChoice);

/** The same with start and end as the back end wrote them: the order of an add-on sends them back. */
export const getSlotListByDateForAddon = (day: string, slots: Slots): SlotChoice[] =>
  slotsOn(day, slotPatterns.day, slots).map((slot) => ({
    ...toChoice(slot),
    slotStartDate: slot.SlotStart,
    slotEndDate: slot.SlotEnd,
  }));

/** A time such as "02:30 pm" as "14:30:00". */
export const toSlotTime = (time: string | undefined) =>
  readDate(time, slotPatterns.appointmentTime)?.format(slotPatterns.time);

/** The slot that begins with an appointment; of several the last. */
export function getSlotListByApptDatev2(date: string | undefined, time: string | undefined, slots: Slots) {
  const slot = slotsOn(date, slotPatterns.appointmentDate, slots).findLast(
    ({ start }) => start.format(slotPatterns.time) === toSlotTime(time),
  );
  return slot ? toChoice(slot) : null;
}

export const readAppointment = (date: string | undefined, time = '') =>
  readDate(`${date} ${time}`, `${slotPatterns.appointmentDate} ${slotPatterns.appointmentTime}`);

const CUT_OFF_HOUR = 16;

/** 1 for an appointment before 04:00 PM of tomorrow, -1 for a later one, 0 at that minute or without a date. */
export function isAppointLessThenNextDate(date: string | undefined, time?: string): number {
  const cutOff = dayjs().add(1, 'day').hour(CUT_OFF_HOUR).startOf('hour');
  const appointment = readAppointment(date, time);
  return appointment ? Math.sign(cutOff.diff(appointment)) : 0;
}
