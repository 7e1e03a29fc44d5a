import type { Decimal } from '@/services/CryptoService.types';

/** Returns what an amount of coins is worth at a price: `NaN` if the price isn't known. */
export const convertCurrencyTo = (amount: Decimal = '0', rate?: Decimal): number =>
  Number(amount) * Number(rate);
