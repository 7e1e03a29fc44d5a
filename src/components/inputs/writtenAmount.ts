import Formatter from '@/utils/Formatter';

/** Formats an amount for the large figures. `short` leaves out the decimals of a whole amount: 1.500, but 1.500,50. */
export function writtenAmount(amount: number, precision: number, short: boolean): string {
  if (!short) return Formatter.currency(amount, '', precision);
  const cut = Formatter.round(amount, 2);
  return Formatter.currency(cut, '', Number.isInteger(cut) ? 0 : precision);
}
