import type { FciFund, FciTenureItem } from '@/services/FciService.types';
import { exceeds } from '@/utils/exceeds';

import { holdingIn } from '../holdings';

/** The smallest order while the fund is unknown. */
const LEAST = 1000;
/** The largest share of a fund's volume that one customer may own. */
const LARGEST_PART = 0.3;

type SubscriptionProblem = 'belowMinimum' | 'overBalance' | 'aboveMaximum';

export function subscriptionLimits(fund: FciFund | undefined, items: readonly FciTenureItem[] | undefined) {
  const held = fund ? holdingIn(fund.species, items).money : 0;
  return {
    minimum: fund ? (fund.minAmount ?? 0) : LEAST,
    maximum: LARGEST_PART * (fund?.fundDetail.volume ?? 0) - held,
  };
}

type Question = ReturnType<typeof subscriptionLimits> & { amount: number; balance: number };

/** Returns the first thing that is wrong with an amount, or `undefined`. */
export function checkSubscription({ amount, balance, minimum, maximum }: Question) {
  const problem = (): SubscriptionProblem | undefined => {
    if (exceeds(minimum, amount)) return 'belowMinimum';
    if (exceeds(amount, balance)) return 'overBalance';
    return exceeds(amount, maximum) ? 'aboveMaximum' : undefined;
  };
  return amount > 0 ? problem() : undefined;
}
