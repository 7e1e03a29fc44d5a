import Formatter from '@/utils/Formatter';

/** Formats a yearly rate with two decimals: "139,84". */
export const writeRate = (percent: number): string => Formatter.currency(percent, '');
