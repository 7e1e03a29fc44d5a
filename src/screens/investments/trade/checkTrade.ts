import { getText } from '@/i18n/getText';
import type { MepSettings } from '@/services/DollarMepService.types';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

export type Trade = {
  pesos: number;
  dollars: number;
  /** Balance of the account that pays. */
  balance: number;
  settings: MepSettings;
  /** In pesos; `undefined` while unknown. */
  dailyLimit: number | undefined;
};

const whole = (pesos: number) => Formatter.currency(pesos, '', 0);

function checkMaximum({ pesos, settings: { maximumArsAmount }, dailyLimit }: Trade) {
  if (!exceeds(pesos, maximumArsAmount)) return '';
  const value = whole(maximumArsAmount);
  return dailyLimit === undefined
    ? getText('dolarMep.error.maximumPerTrade', { value })
    : getText('dolarMep.error.maximumValue', { value, limit: whole(dailyLimit) });
}

function checkMonthlyLimit({ pesos, settings: { availableArsAmount, maximumArsAmount } }: Trade) {
  if (pesos > 0 && availableArsAmount === 0)
    return getText('dolarMep.error.maximumValueD1', { value: whole(maximumArsAmount) });
  if (exceeds(pesos, availableArsAmount))
    return getText('dolarMep.error.availableValue', { value: whole(availableArsAmount) });
  return '';
}

/** Returns what is wrong with a purchase, or an empty text. */
export function checkPurchase(trade: Trade): string {
  const { pesos, dollars, balance, settings } = trade;
  if (dollars > 0 && exceeds(settings.minimumUsdAmount, dollars))
    return getText('dolarMep.error.minimumValue', { value: settings.minimumUsdAmount });
  if (exceeds(pesos, balance)) return getText('coinTransactions.error.insufficientFounds');
  return settings.userNseD1 ? checkMonthlyLimit(trade) : checkMaximum(trade);
}

/** Returns what is wrong with a sale, or an empty text. Sales have no monthly limit. */
export function checkSale(trade: Trade): string {
  const { dollars, balance, settings } = trade;
  if (dollars > 0 && exceeds(settings.minimumUsdAmount, dollars))
    return getText('dolarMep.error.minimumSellValue', { value: settings.minimumUsdAmount });
  if (exceeds(dollars, balance)) return getText('coinTransactions.error.insufficientFounds');
  return checkMaximum(trade);
}
