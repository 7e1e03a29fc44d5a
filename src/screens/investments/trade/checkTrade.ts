import { getText } from '@/i18n/getText';
import type { MepSettings } from '@/services/DollarMepService.types';
import { exceeds } from '@/utils/exceeds';
import { writeLimit } from '@/utils/writeLimit';

export type Trade = {
  pesos: number;
  dollars: number;
  /** Balance of the account that pays. */
  balance: number;
  settings: MepSettings;
  /** In pesos; `undefined` while unknown. */
  dailyLimit: number | undefined;
};

/** Returns what is wrong with a trade that is too small. Without a minimum of the bank, the smallest is a cent. */
function checkMinimum(
  { dollars, settings: { minimumUsdAmount } }: Trade,
  text: 'dolarMep.error.minimumValue' | 'dolarMep.error.minimumSellValue',
) {
  const isTooSmall = dollars > 0 && exceeds(minimumUsdAmount || 0.01, dollars);
  return isTooSmall ? getText(text, { value: minimumUsdAmount || '0,01' }) : '';
}

function checkMaximum({ pesos, settings: { maximumArsAmount }, dailyLimit }: Trade) {
  if (!exceeds(pesos, maximumArsAmount)) return '';
  const value = writeLimit(maximumArsAmount);
  return dailyLimit === undefined
    ? getText('dolarMep.error.maximumPerTrade', { value })
    : getText('dolarMep.error.maximumValue', { value, limit: writeLimit(dailyLimit) });
}

function checkMonthlyLimit({ pesos, settings: { availableArsAmount, maximumArsAmount } }: Trade) {
  if (pesos > 0 && availableArsAmount === 0)
    return getText('dolarMep.error.maximumValueD1', { value: writeLimit(maximumArsAmount) });
  if (exceeds(pesos, availableArsAmount))
    return getText('dolarMep.error.availableValue', { value: writeLimit(availableArsAmount) });
  return '';
}

/** Returns what is wrong with a purchase, or an empty text. */
export function checkPurchase(trade: Trade): string {
  const { pesos, balance, settings } = trade;
  const tooSmall = checkMinimum(trade, 'dolarMep.error.minimumValue');
  if (tooSmall) return tooSmall;
  if (exceeds(pesos, balance)) return getText('coinTransactions.error.insufficientFounds');
  return settings.userNseD1 ? checkMonthlyLimit(trade) : checkMaximum(trade);
}

/**
 * Returns what is wrong with a sale, or an empty text. Sales have no monthly limit. For customers who have one for
 * purchases, `maximumArsAmount` is that limit, so it isn't checked here.
 */
export function checkSale(trade: Trade): string {
  const { dollars, balance, settings } = trade;
  const tooSmall = checkMinimum(trade, 'dolarMep.error.minimumSellValue');
  if (tooSmall) return tooSmall;
  if (exceeds(dollars, balance)) return getText('coinTransactions.error.insufficientFounds');
  return settings.userNseD1 ? '' : checkMaximum(trade);
}
