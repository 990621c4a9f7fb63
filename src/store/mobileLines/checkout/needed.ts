import type { Failure } from '@/services/answers';

/** A part of the order that a request can't do without. Its lack fails the request before anything is sent. */
export function needed<Value>(value: Value, name: string): NonNullable<Value> {
  if (value === null || value === undefined) throw { message: `The order has no ${name}` } satisfies Failure;
  return value;
}
