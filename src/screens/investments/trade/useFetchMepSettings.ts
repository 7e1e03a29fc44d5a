import type { MepSettings } from '@/services/DollarMepService.types';

import { useMepLimits } from './useMepLimits';

/** Applies no limits while they are unknown: the bank checks every order itself. */
const UNKNOWN: MepSettings = {
  maximumArsAmount: Number.POSITIVE_INFINITY,
  minimumUsdAmount: 0,
  maxParkingDays: 0,
  userNseD1: false,
  availableArsAmount: Number.POSITIVE_INFINITY,
};

/** Loads the limits for a trade. */
export function useFetchMepSettings() {
  const { answer, loading } = useMepLimits();
  return { settings: { ...UNKNOWN, ...answer }, loading };
}
