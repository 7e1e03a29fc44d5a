import { type Dayjs, dayjs } from './dayjs';

const MONTH_FIRST = /^(?<month>\d{1,2})\D(?<day>\d{1,2})\D(?<year>\d{4})/;
const YEAR_FIRST = /^(?<year>\d{4})\D(?<month>\d{1,2})\D(?<day>\d{1,2})/;

function read(text: string, pattern: RegExp): Dayjs | undefined {
  const { year, month, day } = pattern.exec(text)?.groups ?? {};
  const date = dayjs(new Date(Number(year), Number(month) - 1, Number(day)));
  return date.month() + 1 === Number(month) && date.date() === Number(day) ? date : undefined;
}

/**
 * A date of the bank as a day of the calendar. "2025-03-10" is 10 March wherever the phone is, while
 * `new Date('2025-03-10')` is the evening of the 9th in Buenos Aires. Reads "MM-DD-YYYY" and "YYYY-MM-DD", also with
 * slashes, and leaves out a time that follows; any other text gives an invalid date.
 */
export function calendarDay(text: string): Dayjs {
  return read(text, MONTH_FIRST) ?? read(text, YEAR_FIRST) ?? dayjs(Number.NaN);
}
