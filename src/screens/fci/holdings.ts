// What the customer has in the funds: isSettled, holdingIn, totalsOf.
import { symbolOf } from '@/constants/currencies';
import { TenureStatusEnum } from '@/constants/EnumFunds';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';
import { sumAmounts } from '@/utils/sumAmounts';

/** Whether an item is a settled holding. All others are orders under way. */
export const isSettled = ({ status }: FciTenureItem) => status === TenureStatusEnum.OK;

const worthOf = (item: FciTenureItem) => (isSettled(item) ? item.totalAmount : item.investmentAmount) ?? 0;

export function holdingIn(species: string, items: readonly FciTenureItem[] = []) {
  const own = items.filter(({ specie }) => specie === species);
  return {
    settled: own.find(isSettled),
    /** The value once every order has gone through. */
    money: sumAmounts(own.map(worthOf)),
    /** What can still be withdrawn: without money on its way into the fund or out of it. */
    free: sumAmounts(own.filter((item) => isSettled(item) || worthOf(item) < 0).map(worthOf)),
  };
}

export type FundsTotal = { symbol: string | undefined; amount: number; gainedToday: number };

/**
 * Adds up all funds, pesos and dollars apart, the pesos first. Returns `undefined` until the list of funds is
 * loaded, because only that tells their currencies.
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
