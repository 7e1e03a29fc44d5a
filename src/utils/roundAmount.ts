/** To the nearest cent, or to as many decimals; halves up, also where binary fractions fall short of them. */
export function roundAmount(amount: number, decimals = 2): number {
  const units = 10 ** decimals;
  return Math.round(Number((amount * units).toPrecision(15))) / units;
}
