/** A change of a field: the text that it reported, and the text that it got in return. */
type Stroke = { reported: string; taken: string };

const addedTo = (before: string, input: string) =>
  input.startsWith(before) ? input.slice(before.length) : '';

/**
 * Returns the new text of an amount field after a change. A digit typed first replaces a prefilled amount, like that of
 * a repeated transfer: `given`, or `undefined` once the customer has typed. A separator, a deletion or a paste edits it.
 */
export function typeOver(reported: string, given: string | undefined, last: Stroke): string {
  // With fast fingers, a phone adds the next key to the amount that the last one has already replaced.
  const late = last.taken === last.reported ? '' : addedTo(last.reported, reported);
  if (late) return last.taken + late;
  const key = given === undefined ? '' : addedTo(given, reported);
  return /^\d$/.test(key) ? key : reported;
}
