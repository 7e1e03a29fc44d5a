import type { Decimal } from '@/services/CryptoService.types';

/** Returns what an amount of coins is worth at a price. */
export const convertCurrencyTo = (amount: Decimal = '0', rate: Decimal = '1'): number =>
  Number(amount) * Number(rate);
