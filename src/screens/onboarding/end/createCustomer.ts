import { OnboardingService } from '@/services/OnboardingService';
import type { Credentials } from '@/services/OnboardingService.types';
import { noop } from '@/utils/noop';

import { bringReferral } from '../bringReferral';
import type { LinkedOpening } from '../OBStackParams';

/** Has the bank create the customer, who can then log in with `credentials`. */
export async function createCustomer(credentials: Credentials, linked: LinkedOpening): Promise<void> {
  const { onboardingId, token } = linked;
  if (onboardingId) return OnboardingService.createUser({ ...credentials, onboardingId, token: token ?? '' });
  await bringReferral().catch(noop);
  await OnboardingService.setUserCredentials(credentials);
  await OnboardingService.onboard();
}
