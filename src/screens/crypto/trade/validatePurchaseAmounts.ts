import type { CryptoLimit } from '@/store/crypto';
import { exceeds } from '@/utils/exceeds';

import { checkLimits } from './checkLimits';

/** What is wrong with spending so many pesos; an empty text when nothing is. */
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
