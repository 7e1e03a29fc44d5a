import { AuthService } from '@/services/AuthService';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import type { Credentials } from '@/services/OnboardingService.types';
import { noop } from '@/utils/noop';

import { bringReferral } from '../bringReferral';
import type { LinkedOpening } from '../OBStackParams';

/** Whether the answer to the last try got lost. The bank may have created the customer then. */
let isUnsure = false;

async function send(credentials: Credentials, { onboardingId, token }: LinkedOpening): Promise<void> {
  if (onboardingId) return OnboardingService.createUser({ ...credentials, onboardingId, token: token ?? '' });
  await bringReferral().catch(noop);
  await OnboardingService.setUserCredentials(credentials);
  await OnboardingService.onboard();
}

/** Has the bank create the customer, who can then log in with `credentials`. */
export async function createCustomer(credentials: Credentials, linked: LinkedOpening): Promise<void> {
  try {
    await send(credentials, linked);
  } catch (error) {
    const mayExist = isUnsure;
    isUnsure = ServiceError.from(error).isUnclear;
    if (isUnsure || !mayExist) throw error;
    // The bank may only refuse to create the same customer twice. If so, the login works.
    const { username: userName, password } = credentials;
    await AuthService.lumonetLogin({ userName, password }).catch((failure) => {
      isUnsure = ServiceError.from(failure).isUnclear; // if so, the next try finds out
      throw isUnsure ? failure : error;
    });
  }
}
