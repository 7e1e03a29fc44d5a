import type { Decimal } from '@/services/CryptoService.types';

/** A purchase or sale for which the bank guarantees the price for a moment. */
export type PreparedOrder = { id: string; rate: Decimal; debitAmount: Decimal; creditAmount: Decimal };
