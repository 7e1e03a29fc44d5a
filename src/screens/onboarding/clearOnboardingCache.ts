import { Email, LegalSituationKey, MaritalStatusKey, OnboardingUserData } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { OnboardingService } from '@/services/OnboardingService';
import { clearOnboarding } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

/** What the steps have noted of the applicant. */
const NOTES = [Email, MaritalStatusKey, LegalSituationKey, ...Object.values(OnboardingUserData)];

/** The opening is over, however it ended: nothing of it is offered again or kept. */
export async function clearOnboardingCache(): Promise<void> {
  clearOnboarding();
  await OnboardingService.setLastOnboardingStep('').catch(noop);
  await OnboardingService.setOnboardingToken('').catch(noop);
  await Promise.all(NOTES.map(storage.removeItem)).catch(noop);
}
