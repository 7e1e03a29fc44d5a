/** Widths in the bold typeface, for letters of size 1: a point or comma, and the widest of all others. */
const MARK = 0.3;
const OTHER = 0.7;

/** The largest size up to `size` at which these figures stand on one line: an amount is never cut and never wraps. */
export function fittingSize(figures: string, room: number, size: number): number {
  const marks = figures.replace(/[^.,]/g, '').length;
  const width = marks * MARK + (figures.length - marks) * OTHER;
  return Math.min(size, Math.floor(room / width));
}
