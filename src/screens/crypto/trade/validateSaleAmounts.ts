import { CRYPTO_DIGITS_PRECISION } from '@/constants/currencies';
import type { CryptoLimit } from '@/store/crypto';
import { exceeds } from '@/utils/exceeds';

import { checkLimits } from './checkLimits';

/** What is wrong with selling so many coins, worth so many pesos; an empty text when nothing is. */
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
