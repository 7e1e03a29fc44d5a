import { AppActions, storedApp } from '@/store/appSlice';

import { DollarMepService } from '../DollarMepService';

/**
 * Returns the customer's investor profile: the last known one if the bank names none, or an empty text. Asks the bank
 * only if the login couldn't load it, or with `isAnew`.
 */
export async function needInvestorProfile({ isAnew = false } = {}): Promise<string> {
  const known = storedApp().investorProfile;
  if (known && !isAnew) return known;
  const { profile = known } = await DollarMepService.getProfileStatus();
  const investorProfile = profile.toLowerCase();
  AppActions.setInvestorProfile({ investorProfile });
  return investorProfile;
}
