import Formatter from './Formatter';

/** Writes an amount like `Formatter.currency`, but "-" if it isn't known: a price or a debt of $0,00 would be wrong. */
export const writeKnown = (amount: number | string | undefined, unit?: string, precision?: number): string =>
  Number.isNaN(Number(amount)) ? '-' : Formatter.currency(amount, unit, precision);
