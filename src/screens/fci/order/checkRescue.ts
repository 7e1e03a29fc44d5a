import { FundStatusEnum } from '@/constants/EnumFunds';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

import { holdingIn } from '../holdings';

/** The share of a holding that can be withdrawn while the fund is closed. */
export const PART_WHILE_CLOSED = 0.8;

/** Returns how much can be withdrawn, rounded down to cents: nothing once more is on its way out. Holdings below the minimum can only be withdrawn whole. */
export function rescueLimits(
  species: string,
  fund: FciFund | undefined,
  items: readonly FciTenureItem[] | undefined,
) {
  const holding = Math.max(0, Formatter.round(holdingIn(species, items).free));
  const isOpen = fund?.fundStatus === FundStatusEnum.OPEN;
  // 0.8 times 100.1 is 80.08000000000001 in binary fractions.
  const part = Number((PART_WHILE_CLOSED * holding).toFixed(6));
  const maximum = isOpen ? holding : Formatter.round(part);
  return { holding, minimum: Math.min(fund?.minAmount ?? 0, holding), maximum };
}

/** Returns what share of a holding an amount is, in whole percent. Only the whole holding counts as 100 %. */
export function percentOf(amount: number, holding: number): number {
  if (holding === 0) return 0;
  if (!exceeds(holding, amount)) return 100;
  // 80 % of a holding, rounded down to cents, is a little less than 80 %.
  const percent = Number(((amount / holding) * 100).toFixed(2));
  return Math.min(99, Math.floor(percent));
}

type Question = ReturnType<typeof rescueLimits> & { amount: number };

export function checkRescue({ amount, holding, minimum, maximum }: Question) {
  const isTooMuch = amount > 0 && exceeds(amount, maximum);
  return {
    belowMinimum: amount > 0 && exceeds(minimum, amount),
    overPart: isTooMuch && maximum !== holding,
    overHolding: isTooMuch && maximum === holding,
  };
}
