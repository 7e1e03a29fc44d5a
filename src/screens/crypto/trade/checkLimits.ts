import { getText } from '@/i18n/getText';
import type { CryptoLimit } from '@/store/crypto';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

type Trade = {
  pesos: number;
  /** `undefined` while unknown: then only the bank checks it. */
  limit: CryptoLimit | undefined;
  /** Whether the balance is too low for the trade. */
  isShort: boolean;
  minimumText: 'crypto.calculator.minimumPurchase' | 'crypto.calculator.minimumSale';
};

const written = (amount: string) => ({ value: Formatter.currency(amount, '') });

/** Names the limit that is nearer to an amount which the bank has refused: the price may have moved past it. */
export function nearestLimit({ pesos, limit, minimumText }: Omit<Trade, 'isShort'>): string | undefined {
  if (!limit) return undefined;
  const { period, allowedMinimum, availableAmount } = limit;
  return pesos - Number(allowedMinimum) < Number(availableAmount) - pesos
    ? getText(minimumText, written(allowedMinimum))
    : getText(`crypto.calculator.amount.${period}`, written(availableAmount));
}

/** Returns what is wrong with a trade, or an empty text. */
export function checkLimits({ pesos, limit, isShort, minimumText }: Trade): string {
  const insufficient = isShort ? getText('crypto.calculator.insufficientFunds') : '';
  if (!limit) return insufficient;
  const { period, allowedMinimum, availableAmount, hasAvailableTransaction } = limit;
  // If it is absent, only the bank counts the trades.
  if (hasAvailableTransaction === false) return getText(`crypto.calculator.transaction.${period}`) ?? '';
  if (pesos > 0 && exceeds(Number(allowedMinimum), pesos))
    return getText(minimumText, written(allowedMinimum));
  if (insufficient) return insufficient;
  if (exceeds(pesos, Number(availableAmount)))
    return getText(`crypto.calculator.amount.${period}`, written(availableAmount)) ?? '';
  return '';
}
