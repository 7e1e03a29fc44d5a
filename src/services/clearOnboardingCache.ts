import { Email, LegalSituationKey, MaritalStatusKey, OnboardingUserData } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { clearOnboarding } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { OnboardingService } from './OnboardingService';

/** The storage keys of what the steps of an opening save about the applicant. */
const NOTES = [Email, MaritalStatusKey, LegalSituationKey, ...Object.values(OnboardingUserData)];

/** Forgets an opening that is over, however it ended. It can't be resumed, and no data of the applicant stays. */
export async function clearOnboardingCache(): Promise<void> {
  clearOnboarding();
  await OnboardingService.setLastOnboardingStep('').catch(noop);
  await OnboardingService.setOnboardingToken('').catch(noop);
  await Promise.all(NOTES.map(storage.removeItem)).catch(noop);
}

/**
 * Forgets the opening of a customer who logs in. The bank made the account, but if its answer got lost, the app would
 * offer to resume the opening for days.
 */
export async function clearOpeningOf(dni: string): Promise<void> {
  if ((await storage.getItem(OnboardingUserData.DNI_NUMBER)) === dni) await clearOnboardingCache();
}
