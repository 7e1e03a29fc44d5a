import { isArsCurrencyCode } from '@/constants/currencies';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { sumAmounts } from '@/utils/sumAmounts';

/** Separates active from expired deposits, and sums up the active ones in pesos. */
export function depositsOf(history: readonly FixedTerm[]) {
  const actives = history.filter(({ statusType }) => statusType === 'ACTIVE');
  const pesos = actives.filter(({ currencyCode }) => isArsCurrencyCode(currencyCode));
  return {
    actives,
    expired: history.filter(({ statusType }) => statusType === 'INACTIVE'),
    capital: sumAmounts(pesos.map(({ capital }) => capital)),
    interest: sumAmounts(pesos.map(({ interest }) => interest)),
  };
}
