import { DollarMepService } from '@/services/DollarMepService';
import type { MepSettings } from '@/services/DollarMepService.types';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

const NONE: MepSettings = {
  maximumArsAmount: 0,
  minimumUsdAmount: 0,
  maxParkingDays: 0,
  userNseD1: false,
  availableArsAmount: 0,
};

/** How much the customer may buy and sell. */
export function useFetchMepSettings() {
  const { answer, loading, askAgain } = useAnswer({
    about: 'settings',
    ask: DollarMepService.getBuyMinValue,
    onFailure: showGenericError,
  });
  return { ...(answer ?? NONE), loading, fetchMepData: askAgain };
}
