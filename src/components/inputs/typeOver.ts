/**
 * An amount that the customer hasn't typed, as that of a repeated transfer, gives way to the first digit. Who only adds
 * cents, deletes or pastes goes on from it.
 */
export function typeOver(given: string, input: string): string {
  const key = input.startsWith(given) ? input.slice(given.length) : '';
  return /^\d$/.test(key) ? key : input;
}
