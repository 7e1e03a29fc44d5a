import { FlowTypes } from '@/constants/FlowTypes';
import { isOffered } from '@/services/flowStatus/isOffered';
import { phoneToValidate } from '@/services/phoneToValidate';
import type { UserPhone } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';

const find = async (): Promise<UserPhone | 'told' | undefined> =>
  (await isOffered(FlowTypes.COIN_TRANSACTIONS)) ? phoneToValidate() : 'told';

/** Why no currency can be exchanged now: a phone to validate first, or what the customer has just been told. */
export const findExchangeObstacle = () =>
  whileSpinning(find()).catch(() => {
    showGenericError();
    return 'told' as const;
  });
