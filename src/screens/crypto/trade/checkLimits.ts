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

/** Whether an amount is so near to a limit that a new price may have moved it to the other side. */
const isNear = (pesos: number, limit: string) => Math.abs(pesos - Number(limit)) <= Number(limit) / 10;

/** Names the limit that may be why the bank has refused an amount, or `undefined` if none is near. */
export function nearestLimit({ pesos, limit, minimumText }: Omit<Trade, 'isShort'>): string | undefined {
  if (!limit) return undefined;
  const { period, allowedMinimum, availableAmount } = limit;
  if (isNear(pesos, allowedMinimum)) return getText(minimumText, written(allowedMinimum));
  if (isNear(pesos, availableAmount))
    return getText(`crypto.calculator.amount.${period}`, written(availableAmount));
  return undefined;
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
