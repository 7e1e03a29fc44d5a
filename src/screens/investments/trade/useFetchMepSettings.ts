import { DollarMepService } from '@/services/DollarMepService';
import type { MepSettings } from '@/services/DollarMepService.types';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

/** Applies no limits while they are unknown: the bank checks every order itself. */
const UNKNOWN: MepSettings = {
  maximumArsAmount: Number.POSITIVE_INFINITY,
  minimumUsdAmount: 0,
  maxParkingDays: 0,
  userNseD1: false,
  availableArsAmount: Number.POSITIVE_INFINITY,
};

/** Loads the limits for purchases and sales. */
export function useFetchMepSettings() {
  const { answer, loading, askAgain } = useAnswer({
    about: 'settings',
    ask: DollarMepService.getBuyMinValue,
    onFailure: showGenericError,
  });
  return { ...UNKNOWN, ...answer, loading, fetchMepData: askAgain };
}
