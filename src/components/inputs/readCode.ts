/**
 * Returns the digits of a code after a change of its field. People paste codes with dashes, spaces or text around them,
 * even after a wrong start: a whole code that arrives at once replaces what was there.
 */
export function readCode(input: string, before: string, length: number): string {
  const digits = input.replace(/\D/g, '');
  const added = digits.startsWith(before) ? digits.slice(before.length) : '';
  return (added.length >= length ? added : digits).slice(0, length);
}
