import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';

import type { ExchangeAmounts, ExchangeTerms } from './exchangeAmounts';

/** Returns what is wrong with an exchange, or an empty text. */
export function checkExchange(
  { origin, debit, credit }: ExchangeAmounts,
  { isPurchase, rate }: Pick<ExchangeTerms, 'isPurchase' | 'rate'>,
  balance: number,
): string {
  if (exceeds(origin, balance)) return getText('coinTransactions.error.insufficientFounds');
  const isTyped = origin > 0 || credit > 0;
  const foreign = isPurchase ? debit * rate : debit; // not `credit`, which is 0 for less than half a cent
  if (isTyped && exceeds(1, foreign, 4))
    return getText(isPurchase ? 'coinTransactions.error.oneDollar' : 'coinTransactions.error.oneDollar2');
  return '';
}
