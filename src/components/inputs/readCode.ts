/**
 * Returns the digits of a code after a change of its field. People paste codes with dashes, spaces or text around them,
 * even after a wrong start: a whole code that arrives at once replaces what was there. Other digits that don't fit are
 * refused.
 */
export function readCode(input: string, before: string, length: number): string {
  const digits = input.replace(/\D/g, '');
  if (digits.length <= length) return digits;
  let start = 0;
  while (start < before.length && digits[start] === before[start]) start += 1;
  // A code pasted in front of the old one may begin with the same digits.
  if (start < before.length && digits.endsWith(before)) start = 0;
  const end = before.slice(start);
  const added = digits.endsWith(end) ? digits.slice(start, digits.length - end.length) : digits;
  return added.length >= length ? added.slice(0, length) : before;
}
