// Buenos Aires has no daylight saving time.
const OFFSET = 3 * 60 * 60 * 1000;
const DAY = 24 * 60 * 60 * 1000;

/** Returns the date in Buenos Aires, as "2025-03-10". */
export const dayOf = (date: Date) => new Date(date.getTime() - OFFSET).toISOString().slice(0, 10);

/** Returns date and time in Buenos Aires, as "2025-03-10T09:30:00". */
export const timeOf = (date: Date) => new Date(date.getTime() - OFFSET).toISOString().slice(0, 19);

/** Formats a date as "10/03/2025", a date with a time as "10/03/2025 09:30:00". */
export function writtenDate(dayOrTime: string) {
  const [day = '', time = ''] = dayOrTime.split(/[ T]/);
  return `${day.split('-').reverse().join('/')} ${time}`.trim();
}

/** Converts a day and an hour in Buenos Aires to a `Date`. */
export const momentOf = (day: string, hour = 0) => new Date(Date.parse(day) + OFFSET + hour * 3_600_000);

export const addDays = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

/** Adds months to a date. The day of the month stays the same or, in a shorter month, becomes its last day. */
export function addMonths(day: string, months: number) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  const last = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return new Date(Date.UTC(year, month - 1 + months, Math.min(date, last))).toISOString().slice(0, 10);
}

/** Returns the last day of each month that is over, since a day, the newest first. */
export function monthEnds(since: string, today: string): string[] {
  const days: string[] = [];
  const endBefore = (day: string) => addDays(`${day.slice(0, 7)}-01`, -1);
  for (let end = endBefore(today); end >= since; end = endBefore(end)) days.push(end);
  return days;
}

/** 1 is Monday, 7 is Sunday. */
export const weekday = (day: string) => new Date(day).getUTCDay() || 7;

/** The next day on which banks are open. The practice bank knows no holidays. */
export function nextBusinessDay(day: string): string {
  const next = addDays(day, 1);
  return weekday(next) > 5 ? nextBusinessDay(next) : next;
}
