/** Formats typed digits like "14/03/1994". Drops a day above 31 and a month above 12. */
export function maskBirthDate(text: string): string {
  const digits = text.replace(/\D/g, '');
  if (digits.length > 8) return text;
  const [day, month, year] = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)];
  return [Number(day) <= 31 && day, Number(month) <= 12 && month, year].filter(Boolean).join('/');
}
