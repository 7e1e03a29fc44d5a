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

/** Returns the smallest trade in dollars. Without a minimum of the bank, that is a cent. */
const smallest = ({ minimumUsdAmount }: MepSettings) => minimumUsdAmount || 0.01;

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
  const { pesos, dollars, balance, settings } = trade;
  const value = smallest(settings);
  if (dollars > 0 && exceeds(value, dollars)) return getText('dolarMep.error.minimumValue', { value });
  if (exceeds(pesos, balance)) return getText('coinTransactions.error.insufficientFounds');
  return settings.userNseD1 ? checkMonthlyLimit(trade) : checkMaximum(trade);
}

/**
 * Returns what is wrong with a sale, or an empty text. Sales have no monthly limit. For customers who have one for
 * purchases, `maximumArsAmount` is that limit, so it isn't checked here.
 */
export function checkSale(trade: Trade): string {
  const { dollars, balance, settings } = trade;
  const value = smallest(settings);
  if (dollars > 0 && exceeds(value, dollars)) return getText('dolarMep.error.minimumSellValue', { value });
  if (exceeds(dollars, balance)) return getText('coinTransactions.error.insufficientFounds');
  return settings.userNseD1 ? '' : checkMaximum(trade);
}
