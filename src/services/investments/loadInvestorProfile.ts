import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { DollarMepService } from '../DollarMepService';

/** Loads the customer's investor profile into the store, or tells them that it failed. */
export async function loadInvestorProfile(): Promise<void> {
  const investorProfile = await DollarMepService.getProfileStatus()
    .then(({ profile }) => profile.toLowerCase())
    .catch(() => undefined);
  if (investorProfile) AppActions.setInvestorProfile({ investorProfile });
  else showGenericError();
}
