/** Creates a table for looking up names from outside. In a plain object, "constructor" would be found, too. */
export const table = <Value>(entries: Record<string, Value>): Readonly<Record<string, Value>> =>
  Object.assign(Object.create(null), entries);
