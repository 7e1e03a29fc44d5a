import { EnumLoginServiceErrorMessages } from '@/constants/loginErrors';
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

/**
 * Has the bank create the customer. Returns whether the bank's staff are known to review them first. Otherwise, they can
 * log in with `credentials`, unless the bank reviews every new customer.
 */
export async function createCustomer(credentials: Credentials, linked: LinkedOpening): Promise<boolean> {
  try {
    await send(credentials, linked);
    return false;
  } catch (error) {
    const mayExist = isUnsure;
    isUnsure = ServiceError.from(error).isUnclear;
    if (isUnsure || !mayExist) throw error;
    // The bank may only refuse to create the same customer twice. If so, the login works, or tells of the review.
    const { username: userName, password } = credentials;
    try {
      await AuthService.lumonetLogin({ userName, password });
      return false;
    } catch (failure) {
      const { isUnclear, error: refusal } = ServiceError.from(failure);
      isUnsure = isUnclear; // if so, the next try finds out
      const isInReview = refusal.message === EnumLoginServiceErrorMessages.OB_IN_REVISION;
      // Applicants who come by the bank's link were under review before, so for them it proves nothing.
      if (isInReview && !linked.onboardingId) return true;
      throw isUnsure ? failure : error;
    }
  }
}
