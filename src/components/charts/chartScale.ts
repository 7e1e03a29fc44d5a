/** Maximum number of steps between the lowest and the highest tick. */
const PARTS = 4;

function roundTicks(low: number, high: number): number[] {
  const finest = (high - low) / PARTS;
  const power = 10 ** Math.floor(Math.log10(finest));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= finest) ?? 10);
  const first = Math.ceil(low / step);
  const count = Math.floor(high / step) - first + 1;
  // 3 * 0.1 is 0.30000000000000004, and nobody wants to read that.
  return Array.from({ length: count }, (_, index) => Number(((first + index) * step).toPrecision(12)));
}

/** Returns the range of a chart with these values, and the round numbers to write beside it. */
export function chartScale(values: number[]): { low: number; high: number; ticks: number[] } {
  if (values.length === 0) return { low: 0, high: 1, ticks: [] };
  const low = Math.min(...values);
  const high = Math.max(...values);
  // A constant value runs through the middle, with that value beside it.
  if (low === high) return { low: low - 1, high: high + 1, ticks: [low] };
  return { low, high, ticks: roundTicks(low, high) };
}
