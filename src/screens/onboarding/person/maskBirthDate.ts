/**
 * Formats the digits of a birth date like "14/03/1994", and drops a last part that is too large, like the month 34. When
 * an earlier part is corrected, the others keep their digits, and what doesn't fit is refused: the text `before` stays.
 */
export function maskBirthDate(text: string, before: string): string {
  const typed = text.replace(/[^\d/]/g, '').split('/');
  const digits = typed.join('');
  if (digits === before.replaceAll('/', '')) return before; // only a slash was erased
  const [day = '', month = '', year = ''] =
    typed.length === 3 ? typed : [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)];
  if (day.length > 2 || month.length > 2 || year.length > 4) return before;
  if (Number(day) > 31) return month || year ? before : '';
  if (Number(month) > 12) return year ? before : day;
  return `${day}/${month}/${year}`.replace(/\/+$/, '');
}
