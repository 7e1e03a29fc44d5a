import { TenureStatusEnum } from '@/constants/EnumFunds';
import type { FciTenure } from '@/services/FciService.types';

import { isSettled } from '../holdings';

/** Orders under way come first. One that failed is over: it changes no holding. */
export const arrangeTenure = (answer: FciTenure): FciTenure => ({
  ...answer,
  tenure: (answer.tenure ?? [])
    .filter(({ status }) => status !== TenureStatusEnum.FAILED)
    .sort((one, other) => Number(isSettled(one)) - Number(isSettled(other))),
});
