import dayjs, { type ConfigType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Now, in whole seconds since 1970. */
export const nowSeconds = () => Math.floor(Date.now() / 1000);

/** The patterns in which the app shows dates and times. */
export const patterns = {
  date: 'DD MMM YYYY',
  dateTime: 'DD MMM YYYY, HH:mm',
  dateAndClock: 'DD MMM YYYY, h:mm A',
  dateAndHour: 'DD MMM YYYY, h A',
  time: 'HH:mm',
} as const;

/** A date as text, or nothing when it can't be read. */
export function showDate(value: ConfigType, pattern: string): string | undefined {
  const date = dayjs(value);
  return value && date.isValid() ? date.format(pattern) : undefined;
}

/** Reads a date text of a known pattern, in the phone's time zone. */
export function readDate(text: unknown, pattern: string): dayjs.Dayjs | undefined {
  const date = dayjs(String(text ?? ''), pattern);
  return text && date.isValid() ? date : undefined;
}

const KUALA_LUMPUR_MS = 8 * 3600 * 1000;

/**
 * A moment as the text by which expiries are stored and compared: "2024-05-01T10:00:00+08:00". The zone has had the
 * same offset all year round since 1982, so this needs no time-zone data. An unreadable time gives nothing.
 */
export function toExpiryText(time: string | number | null | undefined): string | null {
  const moment = time ? new Date(time).getTime() : Number.NaN;
  if (Number.isNaN(moment)) return null;
  return `${new Date(moment + KUALA_LUMPUR_MS).toISOString().slice(0, 19)}+08:00`;
}
