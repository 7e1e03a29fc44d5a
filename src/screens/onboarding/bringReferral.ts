import { referralCodeKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { OnboardingService } from '@/services/OnboardingService';

/**
 * Sends the code of the friend who invited the applicant. Repeated wherever an opening goes on, because the code may
 * have been typed after the opening began, and a failed call must not cost anybody the gift. The last code counts.
 */
export const bringReferral = async (): Promise<unknown> =>
  OnboardingService.saveReferralCode(await storage.getItem(referralCodeKey));
