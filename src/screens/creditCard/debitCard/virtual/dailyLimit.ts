import { EnumDebitCardLimitType } from '@/constants/EnumCards';
import type { DebitCardLimit } from '@/services/DebitCardService.types';

const { ATM_EXTRACTION, BUY } = EnumDebitCardLimitType;

/** Returns the daily limit in pesos: for purchases or, if the bank sends none, for cash. */
export function dailyLimit(limits: readonly DebitCardLimit[]): number | undefined {
  const pesos = limits.filter(({ currency }) => currency === 'ARS');
  const limit = pesos.find(({ type }) => type === BUY) ?? pesos.find(({ type }) => type === ATM_EXTRACTION);
  return limit?.amount;
}
