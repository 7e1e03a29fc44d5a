/** What a name from outside is looked up in. A plain object would also find what every object has, "constructor". */
export const table = <Value>(entries: Record<string, Value>): Readonly<Record<string, Value>> =>
  Object.assign(Object.create(null), entries);
