/**
 * The digits of a code after its field changed. People paste it with dashes, blanks or the words around it, and may do
 * so after a wrong start: a whole code that arrives at once replaces what was there.
 */
export function readCode(input: string, before: string, length: number): string {
  const digits = input.replace(/\D/g, '');
  const added = digits.startsWith(before) ? digits.slice(before.length) : '';
  return (added.length >= length ? added : digits).slice(0, length);
}
