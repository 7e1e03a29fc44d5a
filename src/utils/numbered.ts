/**
 * Names the entries of a list of the bank's that has no names for them: by what they are, and how many like them came
 * before.
 */
export function numbered<Entry>(list: readonly Entry[], kindOf: (entry: Entry) => string) {
  const counts = new Map<string, number>();
  return list.map((entry) => {
    const kind = kindOf(entry);
    const count = (counts.get(kind) ?? 0) + 1;
    counts.set(kind, count);
    return { ...entry, name: `${kind} ${count}` };
  });
}
