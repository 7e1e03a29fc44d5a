import type { CryptoBalance, CryptoRate, Decimal } from '@/services/CryptoService.types';

/** A coin with its price. `amount` is what the customer holds of it, if anything. */
export type Coin = CryptoRate & { amount?: Decimal };

export type Coins = { held: Coin[]; explore: Coin[] };

/** Splits the coins into those that the customer holds, if that is known, and all others. Sorts both lists by symbol. */
export function splitCoins(rates: readonly CryptoRate[], balances: readonly CryptoBalance[] = []): Coins {
  const coins = [...rates]
    .sort((one, other) => (one.symbol < other.symbol ? -1 : 1))
    .map((rate): Coin => ({ ...rate, ...balances.find(({ symbol }) => symbol === rate.symbol) }));
  return {
    held: coins.filter(({ amount }) => amount !== undefined),
    explore: coins.filter(({ amount }) => amount === undefined),
  };
}
