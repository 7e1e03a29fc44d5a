import type { CryptoLimit } from '@/store/crypto';
import { exceeds } from '@/utils/exceeds';

import { checkLimits } from './checkLimits';

/** Returns what is wrong with a purchase for this many pesos, or an empty text. */
export const validatePurchaseAmounts = (
  pesos: number,
  limit: CryptoLimit | undefined,
  balance: number,
): string =>
  checkLimits({
    pesos,
    limit,
    isShort: exceeds(pesos, balance),
    minimumText: 'crypto.calculator.minimumPurchase',
  });
