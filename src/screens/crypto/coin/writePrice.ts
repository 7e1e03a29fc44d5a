import Formatter from '@/utils/Formatter';

/** A price beside the chart. What costs less than a peso is written out. */
export const writePrice = (price: number): string =>
  price > 1
    ? Formatter.currencyWithSpace(price)
    : // 0.8 - 0.15 is 0.6500000000000001, and nobody wants to read that.
      `$ ${Number(price.toPrecision(12)).toString().replace('.', ',')}`;
