/**
 * Values for the fields that the bank may leave out of an answer. `[{ … }]` describes a list, which is empty if it is
 * absent, and the fields of its rows.
 */
export type Gaps<Answer> = Answer extends readonly (infer Row)[]
  ? readonly [Gaps<Row>?]
  : Answer extends object
    ? { readonly [Name in keyof Answer]?: Gaps<NonNullable<Answer[Name]>> }
    : Answer;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Fills the gaps of an answer, so that no page has to expect them. Adds a nested record with gaps where it is absent. */
export function complete(answer: unknown, gaps: unknown): unknown {
  if (Array.isArray(gaps)) {
    return (Array.isArray(answer) ? answer : []).map((row) => complete(row, gaps[0]));
  }
  if (!isRecord(gaps)) return answer ?? gaps;
  const record = isRecord(answer) ? answer : {};
  const filled = Object.entries(gaps).map(([name, gap]) => [name, complete(record[name], gap)]);
  return { ...record, ...Object.fromEntries(filled) };
}
