import Formatter from '@/utils/Formatter';

/** Writes a price for the chart's scale. Prices below a peso keep all their decimals. */
export const writePrice = (price: number): string =>
  price > 1
    ? Formatter.currencyWithSpace(price)
    : // 0.8 - 0.15 is 0.6500000000000001: this drops such errors.
      `$ ${Number(price.toPrecision(12)).toString().replace('.', ',')}`;
