import { showGenericError } from '@/store/showGenericError';

import { needInvestorProfile } from './needInvestorProfile';

/** Loads the customer's investor profile into the store, or tells them that it failed. */
export async function loadInvestorProfile(): Promise<void> {
  await needInvestorProfile({ isAnew: true }).catch(showGenericError);
}
