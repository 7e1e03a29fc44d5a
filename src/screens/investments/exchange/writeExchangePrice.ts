import { getText } from '@/i18n/getText';
import Formatter from '@/utils/Formatter';
import { sumAmounts } from '@/utils/sumAmounts';

import type { Exchange } from './Exchange';

/** Writes a price as "$ 1.465,00 + Impuesto 30%  = u$s 1", or for a sale as "u$s 1 = $ 1.415,00". */
export function writeExchangePrice({ origin, destination, terms }: Omit<Exchange, 'amounts'>): string {
  const { isPurchase, price, taxAfip, taxPais } = terms;
  if (!isPurchase)
    return `${Formatter.currencyWithSpace(1, origin.symbol, 0)} = ${Formatter.currencyWithSpace(price, destination.symbol)}`;
  const tax = getText('coinTransactions.tax', { value: sumAmounts([taxAfip, taxPais]) });
  return `${Formatter.currencyWithSpace(price, origin.symbol)} + ${tax}  = ${Formatter.currencyWithSpace(1, destination.symbol, 0)}`;
}
