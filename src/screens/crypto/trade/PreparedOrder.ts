import type { Decimal } from '@/services/CryptoService.types';

/** A purchase or sale that the bank holds for a moment at its price. */
export type PreparedOrder = { id: string; rate: Decimal; coins: Decimal; pesos: Decimal };
