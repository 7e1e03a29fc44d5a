// What the customer has in the funds: isSettled, holdingIn, totalsOf.
import { symbolOf } from '@/constants/currencies';
import { TenureStatusEnum } from '@/constants/EnumFunds';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';
import { sumAmounts } from '@/utils/sumAmounts';

/** Everything else is an order under way. */
export const isSettled = ({ status }: FciTenureItem) => status === TenureStatusEnum.OK;

const worthOf = (item: FciTenureItem) => (isSettled(item) ? item.totalAmount : item.investmentAmount) ?? 0;

export function holdingIn(species: string, items: readonly FciTenureItem[] = []) {
  const own = items.filter(({ specie }) => specie === species);
  return {
    settled: own.find(isSettled),
    /** As if every order had gone through. */
    money: sumAmounts(own.map(worthOf)),
    /** What can still be taken out: money on its way in can't, money on its way out is gone. */
    free: sumAmounts(own.filter((item) => isSettled(item) || worthOf(item) < 0).map(worthOf)),
  };
}

export type FundsTotal = { symbol: string | undefined; amount: number; gainedToday: number };

/**
 * All funds together. Pesos and dollars don't add up: each has a total of its own, the pesos first. Nothing while the
 * funds aren't known, which tell them apart.
 */
export function totalsOf(
  items: readonly FciTenureItem[],
  funds: readonly FciFund[],
): FundsTotal[] | undefined {
  if (items.length > 0 && funds.length === 0) return undefined;
  const currencyOf = ({ specie }: FciTenureItem) =>
    funds.find(({ species }) => species === specie)?.currency ?? 'ARS';
  return [...new Set(items.map(currencyOf))].sort().map((currency) => {
    const counted = items.filter((item) => currencyOf(item) === currency);
    return {
      symbol: symbolOf(currency),
      amount: sumAmounts(counted.map(worthOf)),
      gainedToday: sumAmounts(
        counted.filter(isSettled).map(({ performanceAmount = 0 }) => performanceAmount),
      ),
    };
  });
}
