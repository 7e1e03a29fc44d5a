import { isArsCurrencyCode } from '@/constants/currencies';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { sumAmounts } from '@/utils/sumAmounts';

/** Separates active from expired deposits, the newest first, and sums up the active ones in pesos. */
export function depositsOf(history: readonly FixedTerm[]) {
  const sorted = [...history].sort((one, other) => other.creationDate.localeCompare(one.creationDate));
  const actives = sorted.filter(({ statusType }) => statusType === 'ACTIVE');
  const pesos = actives.filter(({ currencyCode }) => isArsCurrencyCode(currencyCode));
  return {
    actives,
    expired: sorted.filter(({ statusType }) => statusType === 'INACTIVE'),
    capital: sumAmounts(pesos.map(({ capital }) => capital)),
    interest: sumAmounts(pesos.map(({ interest }) => interest)),
  };
}
