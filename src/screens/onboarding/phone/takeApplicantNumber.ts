import { Events } from '@/constants/Events';
import { UserErrorCode } from '@/constants/serverCodes';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import type { UserPhone } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';

/**
 * Has the bank check an applicant's phone number. After too many tries ("exhausted") they go on without one. Throws if
 * the bank refuses the number.
 */
export async function takeApplicantNumber(number: UserPhone): Promise<'taken' | 'exhausted'> {
  try {
    await OnboardingService.verifyPhoneNumber(number);
  } catch (error) {
    if (ServiceError.from(error).error.message === UserErrorCode.EXHAUSTED_ATTEMPTS) return 'exhausted';
    throw error;
  }
  SessionStore.onboarding.phone = { ...number, isValid: true };
  Analytics.track(Events.OB.OB_ADD_NUMBER);
  return 'taken';
}
