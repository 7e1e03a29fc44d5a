export type Amount = number | string | null | undefined;

/** Moves the decimal point on the written digits: 1.15 by two places is 115, where 1.15 * 100 is 114.99…. */
export function movePoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/**
 * Writes an amount behind its unit, as in $1.234,50. Not a part of `Formatter`, because the app's first page loads this,
 * and can do without that one's library for dates.
 */
export function writeAmount(amount: Amount, unit: string, precision: number): string {
  const value = Number(amount ?? 0);
  const rounded = Number.isFinite(value) ? Math.round(movePoint(Math.abs(value), precision)) : 0;
  const digits = BigInt(rounded)
    .toString()
    .padStart(precision + 1, '0');
  const whole = digits.slice(0, digits.length - precision).replace(/\B(?=(\d{3})+$)/g, '.');
  const decimals = precision > 0 ? `,${digits.slice(-precision)}` : '';
  return `${value < 0 && rounded > 0 ? '-' : ''}${unit}${whole}${decimals}`;
}
