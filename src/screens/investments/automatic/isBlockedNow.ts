const DAY = 24 * 60;
/** Minutes between UTC and Buenos Aires, the same all year. */
const BEHIND_UTC = 3 * 60;

/** Converts "10:30" to minutes since midnight. Returns `NaN` for a text without a time. */
const minutesOf = (time = '') =>
  Number.parseInt(time.slice(0, 2), 10) * 60 + Number.parseInt(time.slice(3), 10);

/**
 * Whether the time in Buenos Aires is between `start` and `end`, including the whole last minute. Always `false` when
 * one of them is missing.
 */
export function isBlockedNow(start: string | undefined, end: string | undefined, now = new Date()): boolean {
  const [from, to] = [minutesOf(start), minutesOf(end)];
  if (Number.isNaN(from + to)) return false;
  const minute = (now.getUTCHours() * 60 + now.getUTCMinutes() + DAY - BEHIND_UTC) % DAY;
  // The blocked hours may span midnight.
  return from <= to ? from <= minute && minute <= to : from <= minute || minute <= to;
}
