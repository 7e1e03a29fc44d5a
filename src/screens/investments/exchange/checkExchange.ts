import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';

import type { ExchangeAmounts, ExchangeTerms } from './exchangeAmounts';

/** Returns what is wrong with an exchange, or an empty text. */
export function checkExchange(
  { origin, credit }: ExchangeAmounts,
  { isPurchase }: Pick<ExchangeTerms, 'isPurchase'>,
  balance: number,
): string {
  if (exceeds(origin, balance)) return getText('coinTransactions.error.insufficientFounds');
  const foreign = isPurchase ? credit : origin;
  if (foreign > 0 && exceeds(1, foreign))
    return getText(isPurchase ? 'coinTransactions.error.oneDollar' : 'coinTransactions.error.oneDollar2');
  return '';
}
