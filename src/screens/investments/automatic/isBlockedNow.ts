const DAY = 24 * 60;
/** Buenos Aires keeps one offset all year. */
const BEHIND_UTC = 3 * 60;

/** "10:30" in minutes of the day; no number for a text that holds no time. */
const minutesOf = (time = '') =>
  Number.parseInt(time.slice(0, 2), 10) * 60 + Number.parseInt(time.slice(3), 10);

/**
 * Whether it is between these two times in Buenos Aires, the whole last minute included. Without both of them nothing is
 * ever blocked.
 */
export function isBlockedNow(start: string | undefined, end: string | undefined, now = new Date()): boolean {
  const [from, to] = [minutesOf(start), minutesOf(end)];
  if (Number.isNaN(from + to)) return false;
  const minute = (now.getUTCHours() * 60 + now.getUTCMinutes() + DAY - BEHIND_UTC) % DAY;
  // A window may go on past midnight.
  return from <= to ? from <= minute && minute <= to : from <= minute || minute <= to;
}
