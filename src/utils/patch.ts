/** Gives some fields of a record new values. Unlike with `Object.assign`, a misspelt field does not compile. */
export function patch<T extends object>(record: T, changes: NoInfer<Partial<T>>): void {
  Object.assign(record, changes);
}
