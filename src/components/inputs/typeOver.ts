/**
 * Returns the text after a change of an amount that was filled in, like that of a repeated transfer. A first digit
 * replaces the amount; cents, deletions and pastes edit it.
 */
export function typeOver(given: string, input: string): string {
  const key = input.startsWith(given) ? input.slice(given.length) : '';
  return /^\d$/.test(key) ? key : input;
}
