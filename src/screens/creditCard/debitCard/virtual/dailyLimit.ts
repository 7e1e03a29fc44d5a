import { EnumDebitCardLimitType } from '@/constants/EnumCards';
import type { DebitCardLimit } from '@/services/DebitCardService.types';

const { ATM_EXTRACTION, BUY } = EnumDebitCardLimitType;

/** In pesos: what can be bought in a day, or what can be taken out, if the bank tells no more. */
export function dailyLimit(limits: readonly DebitCardLimit[]): number | undefined {
  const pesos = limits.filter(({ currency }) => currency === 'ARS');
  const limit = pesos.find(({ type }) => type === BUY) ?? pesos.find(({ type }) => type === ATM_EXTRACTION);
  return limit?.amount;
}
