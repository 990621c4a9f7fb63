import dayjs, { type ConfigType } from 'dayjs';

/** Now, in whole seconds since 1970. */
export const nowSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Whether something still lasts that was saved with its begin and end. One that begins later than now has none that can be
 * told: the phone's clock was put back since.
 */
export const isLasting = (begin = 0, end: string) => begin <= Date.now() && Date.now() < Date.parse(end);

/** The patterns in which the app shows dates and times. */
export const patterns = {
  date: 'DD MMM YYYY',
  dueDate: 'DD MMM, YYYY',
  dateTime: 'DD MMM YYYY, HH:mm',
  dateAndClock: 'DD MMM YYYY, h:mm A',
  dateAndHour: 'DD MMM YYYY, h A',
  message: 'DD MMM, YYYY, hh:mm A',
  lastUpdated: 'DD MMM YYYY, h:mm a',
  time: 'HH:mm',
} as const;

/** A date as text, or nothing when it can't be read. */
export function showDate(value: ConfigType, pattern: string): string | undefined {
  const date = dayjs(value);
  return value && date.isValid() ? date.format(pattern) : undefined;
}

const months = 'january february march april may june july august september october november december'.split(' ');

/** The next part of a date text, behind whatever parts it from the last. */
const nextPart = (token: string) =>
  token === 'YYYY' ? /^\W*(\d{4})/ : token.startsWith('MMM') ? /^\W*([a-z]{3,})/ : /^[\Wt]*(\d\d?)/;

/** The numbers of a date text by the letters of its pattern, as far as the text goes. */
function readParts(text: string, tokens: string[]): Map<string, number> {
  const parts = new Map<string, number>();
  let rest = text;
  for (const token of tokens) {
    const [read, part] = nextPart(token).exec(rest) ?? [];
    if (!read || !part) break;
    rest = rest.slice(read.length);
    const number = token.startsWith('MMM') ? months.findIndex((name) => name.startsWith(part)) + 1 : Number(part);
    parts.set(token.charAt(0).replace('h', 'H'), number);
  }
  return parts;
}

/**
 * Reads a date text of a known pattern, in the phone's time zone. The back end keeps to its patterns only roughly, so
 * month names may be short or full, numbers may lack their zero, and what is missing of the time is zero.
 */
export function readDate(value: unknown, pattern: string): dayjs.Dayjs | undefined {
  const text = String(value ?? '').toLowerCase();
  const tokens = pattern.match(/YYYY|M+|D+|[Hh]+|m+|s+/g) ?? [];
  const parts = readParts(text, tokens);
  if (parts.size === 0 || tokens.slice(parts.size).some((token) => /[YMD]/.test(token))) return undefined;

  const today = dayjs();
  const { Y = today.year(), M = today.month() + 1, D = today.date(), H = 0, m = 0, s = 0 } = Object.fromEntries(parts);
  const half = /\d\s*([ap])m\b/.exec(text)?.[1];
  const hour = half && H <= 12 && parts.has('H') ? (H % 12) + (half === 'p' ? 12 : 0) : H;
  const date = new Date(Y, M - 1, D, hour, m, s);
  const exists = date.getMonth() === M - 1 && date.getDate() === D && m < 60 && s < 60;
  return exists ? dayjs(date) : undefined;
}

const DAY = 'YYYY-MM-DD';

/** The day as text: "2024-05-01". Such texts compare as their days do. */
export const formatDate = (date: ConfigType) => dayjs(date).format(DAY);

/** Reads such a text, as the back end writes most days. A time behind it is left out. */
export const readDay = (text: unknown) => readDate(text, DAY);

const DAY_MS = 86_400_000;

/** Whole days between two dates, whichever comes first; a day that has begun counts. */
export const daysDiffBetweenDates = (one: Date | string, other: Date | string) =>
  Math.ceil(Math.abs(new Date(one).getTime() - new Date(other).getTime()) / DAY_MS);

/** Whole days between today and the later of a day text and a date. */
export function differenceBetweenDates(day: string, date: ConfigType): number {
  const later = [day, formatDate(date)].sort()[1] as string;
  return daysDiffBetweenDates(formatDate(new Date()), later);
}

/** The part of the day of a time such as "11:30 pm", or true when it is none. */
export function generateGreetings(time: string): string | true {
  const hour = readDate(time, 'hh:mm a')?.hour();
  if (hour === undefined) return true;
  if (hour < 3 || hour >= 20) return 'Night';
  if (hour < 12) return 'Morning';
  return hour < 15 ? 'Afternoon' : 'Evening';
}

/** Sorts a list of records in place, newest first. A list that lies in the state has to be copied before. */
export function sortRecordBydateCreated<T extends { dateCreated?: string }>(records: T[]): T[] {
  const createdAt = ({ dateCreated }: T) => readDate(dateCreated, 'DD MMM YYYY HH:mm A')?.valueOf() ?? 0;
  return records.sort((one, other) => createdAt(other) - createdAt(one));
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
