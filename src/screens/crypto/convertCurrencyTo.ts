import type { Decimal } from '@/services/CryptoService.types';

/** Returns what an amount of coins is worth at a price: `NaN` if one of them isn't known. */
export const convertCurrencyTo = (amount: Decimal | undefined, rate: Decimal | undefined): number =>
  Number(amount) * Number(rate);
