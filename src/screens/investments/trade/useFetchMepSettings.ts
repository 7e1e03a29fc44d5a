import { DollarMepService } from '@/services/DollarMepService';
import type { MepSettings } from '@/services/DollarMepService.types';
import { showGenericError } from '@/store/showGenericError';
import { askOptional } from '@/utils/askOptional';
import { useAnswer } from '@/utils/useAnswer';
import { useOptional } from '@/utils/useOptional';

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
  const { answer, loading } = useOptional(
    useAnswer(
      askOptional({ about: 'settings', ask: DollarMepService.getBuyMinValue, onFailure: showGenericError }),
    ),
  );
  return { settings: { ...UNKNOWN, ...answer }, isKnown: answer !== undefined, loading };
}
