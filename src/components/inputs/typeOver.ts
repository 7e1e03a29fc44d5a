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
  const wasReplaced = last.taken !== last.reported;
  const late = wasReplaced ? addedTo(last.reported, reported) : '';
  if (late) return last.taken + late;
  // Android may report a change twice. After 5 was typed over 5, though, 55 is the next key.
  if (wasReplaced && reported === last.reported && !/^\d$/.test(addedTo(last.taken, reported)))
    return last.taken;
  const key = given === undefined ? '' : addedTo(given, reported);
  return /^\d$/.test(key) ? key : reported;
}
