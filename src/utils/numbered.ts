/** Adds a unique `name` to entries that the bank lists without an id: their kind, and a count for equal ones. */
export function numbered<Entry>(list: readonly Entry[], kindOf: (entry: Entry) => string) {
  const counts = new Map<string, number>();
  return list.map((entry) => {
    const kind = kindOf(entry);
    const count = (counts.get(kind) ?? 0) + 1;
    counts.set(kind, count);
    return { ...entry, name: `${kind} ${count}` };
  });
}
