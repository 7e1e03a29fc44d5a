import Formatter from '@/utils/Formatter';

/** Formats a yearly rate with two decimals: "139,84". A rate that the bank doesn't send is "-", not "0,00". */
export const writeRate = (percent: number | undefined): string =>
  percent === undefined ? '-' : Formatter.currency(percent, '');
