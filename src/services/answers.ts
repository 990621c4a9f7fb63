/** The envelope of most answers of the gateway. The HTTP service adds `code`, the HTTP status. */
export interface Answer<T = unknown> {
  status: AnswerStatus;
  response: T;
  code?: number;
}

export interface AnswerStatus {
  code?: number | string;
  type?: string;
  message?: string;
  errors?: { code?: string; message?: string }[];
}

/** The older envelope of the same. */
export interface CapitalAnswer<T = unknown> {
  Status: CapitalStatus;
  Response: T;
  code?: number;
}

export interface CapitalStatus {
  Code?: number | string;
  Type?: string;
  Message?: string;
  Errors?: (string | { Code?: string; Message?: string })[];
}

/** What a failed request leaves: the answer of the gateway, or the reason why there is none. */
export interface Failure {
  status?: number;
  data?: unknown;
  headers?: Record<string, string>;
  config?: { method: string; url: string };
  name?: string;
  message?: string;
}

/** An answer in the one envelope or the other: some services changed theirs from one release to the next. */
export type EitherAnswer<T = unknown> = Partial<Answer<T> & CapitalAnswer<T>>;

/** What an answer in either envelope says. */
export const readAnswer = <T>({ status, Status, response, Response }: EitherAnswer<T>) => ({
  code: Status?.Code ?? status?.code,
  type: Status?.Type ?? status?.type,
  message: Status?.Message ?? status?.message,
  body: Response ?? response,
});

/** The answer that said no; nothing when the gateway refused the request or there was no answer at all. */
export const refusalOf = <T>({ status, data }: Failure) => (status ? undefined : (data as T | undefined));

/** With these the gateway turns a request away by itself: for its token, or as one too many. */
const turnedAway = [401, 429];

/** Whether the back end got the request and said no. Whatever failed otherwise may not have reached it. */
export const isRefusal = (failure: Failure): boolean =>
  failure.status ? failure.status < 500 && !turnedAway.includes(failure.status) : refusalOf(failure) !== undefined;

type AnyBody = EitherAnswer & { errors?: AnswerStatus['errors'] };

/** Whether an answer in either envelope says yes. */
export function isOk(answer: unknown): boolean {
  const { code, type } = readAnswer((answer ?? {}) as EitherAnswer);
  return Number(code) === 200 && type === 'OK';
}

/** Whether an HTTP success is one: many services send no envelope, or half of one, but what they send must not say no. */
export function isNotRefused(answer: unknown): boolean {
  const { code, type } = readAnswer((answer ?? {}) as EitherAnswer);
  return type !== 'NOK' && !(Number(code) >= 400);
}

/** Whether an answer does not say no, and brings the list that it was asked for. */
export const hasList = (answer: Answer): boolean => isNotRefused(answer) && Array.isArray(answer.response);

/** A list from anywhere in an answer, without its gaps. What is missing, or is no list after all, has no items. */
export const listOf = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  Array.isArray(list) ? list.filter((item) => item !== null && item !== undefined) : [];

const isAccountNumber = (key: string) => /account_?(no|number)$/i.test(key);

/**
 * Takes what is null out of all lists of a parsed answer, in place: answers are long. An account number becomes a text on
 * the way: some services write it as one, some do not, and accounts are found by it.
 */
export function closeGaps(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value) && value.includes(null)) value.splice(0, value.length, ...listOf(value));
  for (const [key, inner] of Object.entries(value)) {
    if (typeof inner === 'number' && isAccountNumber(key)) Object.assign(value, { [key]: String(inner) });
    else closeGaps(inner);
  }
}

/** Whether a value from outside has fields to read. */
export const isRecord = <Value>(value: Value): value is Value & object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A copy in which what was null is missing, at any depth: for answers that mean the same by both. */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return listOf(value).map(withoutNulls) as Value;
  if (!isRecord(value)) return value;
  const known = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(known.map(([key, field]) => [key, withoutNulls(field)])) as Value;
}

/** Whether a record is there, and not empty. */
export const hasFields = (record: object | null | undefined) => Object.keys(record ?? {}).length > 0;

/** The entries of a list that have fields to read. */
export const recordsOf = <Item>(list: readonly Item[] | null | undefined): Item[] => listOf(list).filter(isRecord);

/** Whether the envelope bears this code, whatever else it says. */
export const hasCode = (answer: unknown, code: number): boolean =>
  Number(readAnswer((answer ?? {}) as EitherAnswer).code) === code;

/** The first error text of an answer, wherever its service puts it. */
export function firstErrorText(body: unknown): string {
  const { errors, status, Status } = (body ?? {}) as AnyBody;
  const first = errors?.[0] ?? status?.errors?.[0] ?? Status?.Errors?.[0];
  if (typeof first === 'string') return first;
  const { message, Message } = (first ?? {}) as { message?: unknown; Message?: unknown };
  return String(message ?? Message ?? '');
}

/** For such a failure the gateway client opens the validation: nobody else has to tell the customer. */
export const isProfileUnverified = (failure?: Failure) =>
  firstErrorText(failure?.data).includes('Profile is not verified');
