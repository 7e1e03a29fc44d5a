import { CRYPTO_DIGITS_PRECISION } from '@/constants/currencies';
import type { CryptoLimit } from '@/store/crypto';
import { exceeds } from '@/utils/exceeds';

import { checkLimits } from './checkLimits';

/** Returns what is wrong with a sale of this many coins, or an empty text. `pesos` is their value. */
export const validateSaleAmounts = (
  coins: number,
  pesos: number,
  limit: CryptoLimit | undefined,
  holding: number,
): string =>
  checkLimits({
    pesos,
    limit,
    isShort: exceeds(coins, holding, CRYPTO_DIGITS_PRECISION),
    minimumText: 'crypto.calculator.minimumSale',
  });
