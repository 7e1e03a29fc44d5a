const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * Returns the digits of a number after a change of its field, without the blanks, dots or words that were pasted along.
 * Returns `undefined` if they don't fit: then the old ones stay, since a number that is cut belongs to somebody else.
 */
export function typeDigits(input: string, before: string, longest: number): string | undefined {
  const digits = digitsOf(input);
  // A number from elsewhere may be too long already, and can be shortened.
  return digits.length <= Math.max(longest, digitsOf(before).length) ? digits : undefined;
}
