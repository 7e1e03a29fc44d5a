import { TenureStatusEnum } from '@/constants/EnumFunds';
import { FciService } from '@/services/FciService';
import type { FciTenure } from '@/services/FciService.types';

import { isSettled } from './holdings';

/** Loads the customer's holdings in funds, orders under way first. Failed orders change nothing and are left out. */
export async function askTenure(): Promise<FciTenure> {
  const answer = await FciService.getTenure();
  return {
    ...answer,
    tenure: (answer.tenure ?? [])
      .filter(({ status }) => status !== TenureStatusEnum.FAILED)
      .sort((one, other) => Number(isSettled(one)) - Number(isSettled(other))),
  };
}
