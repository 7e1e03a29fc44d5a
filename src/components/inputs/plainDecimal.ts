import Formatter from '@/utils/Formatter';

/** Returns an amount as it is typed: "1500.5", without thousands separators or trailing zeros. 0 gives "". */
export function plainDecimal(amount: number, precision: number): string {
  const [whole = '', decimals = ''] = Formatter.currency(amount, '', precision)
    .replaceAll('.', '')
    .split(',');
  const cents = decimals.replace(/0+$/, '');
  if (cents) return `${whole}.${cents}`;
  return whole === '0' ? '' : whole;
}
