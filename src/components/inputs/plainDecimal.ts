import Formatter from '@/utils/Formatter';

/** An amount as one would type it: 1500.5, without groups and without zeros at the end. Nothing typed is 0. */
export function plainDecimal(amount: number, precision: number): string {
  const [whole = '', decimals = ''] = Formatter.currency(amount, '', precision)
    .replaceAll('.', '')
    .split(',');
  const cents = decimals.replace(/0+$/, '');
  if (cents) return `${whole}.${cents}`;
  return whole === '0' ? '' : whole;
}
