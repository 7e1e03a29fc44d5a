import { DollarMepService } from '@/services/DollarMepService';
import type { MepSettings } from '@/services/DollarMepService.types';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

/** Limits that aren't known hold nobody back: the bank checks every order itself. */
const UNKNOWN: MepSettings = {
  maximumArsAmount: Number.POSITIVE_INFINITY,
  minimumUsdAmount: 0,
  maxParkingDays: 0,
  userNseD1: false,
  availableArsAmount: Number.POSITIVE_INFINITY,
};

/** How much the customer may buy and sell. */
export function useFetchMepSettings() {
  const { answer, loading, askAgain } = useAnswer({
    about: 'settings',
    ask: DollarMepService.getBuyMinValue,
    onFailure: showGenericError,
  });
  return { ...(answer ?? UNKNOWN), loading, fetchMepData: askAgain };
}
