/** Width of a point or comma in bold, relative to the font size. `OTHER` is that of the widest other character. */
const MARK = 0.3;
const OTHER = 0.7;

/** Returns the largest font size up to `size` at which an amount fits on one line. */
export function fittingSize(figures: string, room: number, size: number): number {
  const marks = figures.replace(/[^.,]/g, '').length;
  const width = marks * MARK + (figures.length - marks) * OTHER;
  return Math.min(size, Math.floor(room / width));
}
