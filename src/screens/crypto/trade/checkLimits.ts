import { getText } from '@/i18n/getText';
import type { CryptoLimit } from '@/store/crypto';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

type Trade = {
  pesos: number;
  limit: CryptoLimit;
  /** Less than what the trade takes. */
  isShort: boolean;
  minimumText: 'crypto.calculator.minimumPurchase' | 'crypto.calculator.minimumSale';
};

const written = (amount: string) => ({ value: Formatter.currency(amount, '') });

/** What is wrong with a trade; an empty text when nothing is. */
export function checkLimits({ pesos, limit, isShort, minimumText }: Trade): string {
  const { period, allowedMinimum, availableAmount, hasAvailableTransaction } = limit;
  if (!hasAvailableTransaction) return getText(`crypto.calculator.transaction.${period}`) ?? '';
  if (pesos > 0 && exceeds(Number(allowedMinimum), pesos))
    return getText(minimumText, written(allowedMinimum));
  if (isShort) return getText('crypto.calculator.insufficientFunds');
  if (exceeds(pesos, Number(availableAmount)))
    return getText(`crypto.calculator.amount.${period}`, written(availableAmount)) ?? '';
  return '';
}
