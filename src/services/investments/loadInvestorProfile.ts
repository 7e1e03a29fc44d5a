import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { DollarMepService } from '../DollarMepService';

/** Puts what kind of investor the customer is into the store, or tells that it couldn't be found out. */
export async function loadInvestorProfile(): Promise<void> {
  const investorProfile = await DollarMepService.getProfileStatus()
    .then(({ profile }) => profile.toLowerCase())
    .catch(() => undefined);
  if (investorProfile) AppActions.setInvestorProfile({ investorProfile });
  else showGenericError();
}
