/**
 * Formats the digits of a birth date like "14/03/1994", and drops a last part that is too large, like the month 34. When
 * an earlier part is corrected, the others keep their digits, and what doesn't fit is refused: the text `before` stays.
 */
export function maskBirthDate(text: string, before: string): string {
  const parts = text.replace(/[^\d/]/g, '').split('/');
  if (parts.join('') === before.replaceAll('/', '')) return before; // only a slash was erased
  while (parts.length < 3) {
    const last = parts.pop() ?? '';
    parts.push(last.slice(0, 2), last.slice(2)); // digits typed behind a full part begin the next one
  }
  const [day = '', month = '', year = ''] = parts;
  if (day.length > 2 || month.length > 2 || year.length > 4) return before;
  if (Number(day) > 31) return month || year ? before : '';
  if (Number(month) > 12) return year ? before : day;
  return `${day}/${month}/${year}`.replace(/\/+$/, '');
}
