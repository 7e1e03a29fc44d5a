/** Rounds to the nearest cent, or to `decimals`. Halves go up, in spite of floating-point errors: 1.005 gives 1.01. */
export function roundAmount(amount: number, decimals = 2): number {
  const units = 10 ** decimals;
  return Math.round(Number((amount * units).toPrecision(15))) / units;
}
