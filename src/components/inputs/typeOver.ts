/**
 * Returns the new text of a prefilled amount, like that of a repeated transfer, after the customer has changed it. A
 * digit typed first replaces the amount. A separator, a deletion or a paste edits it.
 */
export function typeOver(given: string, input: string): string {
  const key = input.startsWith(given) ? input.slice(given.length) : '';
  return /^\d$/.test(key) ? key : input;
}
