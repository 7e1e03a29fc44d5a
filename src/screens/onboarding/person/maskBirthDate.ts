/** Puts the slashes of "14/03/1994" between the digits that are typed. A day or month that can't be is dropped. */
export function maskBirthDate(text: string): string {
  const digits = text.replace(/\D/g, '');
  if (digits.length > 8) return text;
  const [day, month, year] = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)];
  return [Number(day) <= 31 && day, Number(month) <= 12 && month, year].filter(Boolean).join('/');
}
