import { FundStatusEnum } from '@/constants/EnumFunds';
import type { FciFund, FciTenureItem } from '@/services/FciService.types';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

import { holdingIn } from '../holdings';

/** What a closed fund gives back of a holding. */
export const PART_WHILE_CLOSED = 0.8;

/** How much can be taken out, to the last cent and never a part of one more. Less than the minimum goes out whole. */
export function rescueLimits(
  species: string,
  fund: FciFund | undefined,
  items: readonly FciTenureItem[] | undefined,
) {
  const holding = Formatter.round(holdingIn(species, items).free);
  const isOpen = fund?.fundStatus === FundStatusEnum.OPEN;
  // 0.8 times 100.1 is 80.08000000000001 in binary fractions.
  const part = Number((PART_WHILE_CLOSED * holding).toFixed(6));
  const maximum = isOpen ? holding : Formatter.round(part);
  return { holding, minimum: Math.min(fund?.minAmount ?? 0, maximum), maximum };
}

/** What share of a holding an amount is, in whole percent. Only the whole holding is 100 %. */
export function percentOf(amount: number, holding: number): number {
  if (holding === 0) return 0;
  if (!exceeds(holding, amount)) return 100;
  // 80 % of a holding, cut to whole cents, is a little less than 80 %.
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
