import type { Decimal } from '@/services/CryptoService.types';
import Formatter from '@/utils/Formatter';

/** Writes an amount like `Formatter.currency`, but "-" if it isn't known: a price of $0,00 would be wrong. */
export const writeKnown = (amount: Decimal | undefined, unit?: string, precision?: number): string =>
  Number.isNaN(Number(amount)) ? '-' : Formatter.currency(amount, unit, precision);
