import { Events } from '@/constants/Events';
import {
  OnboardingUserData,
  referralCodeKey,
  referralSuccessBody,
  referralSuccessTitle,
} from '@/constants/storageKeys';
import { attribution } from '@/platform/attribution';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';

/** Begins a new opening, which has the bank mail a link to the address. */
export async function startOpening(email: string): Promise<void> {
  await OnboardingService.setOnboardingToken('');
  const adjustDeviceId = await attribution.getDeviceId();
  const attributionId = await attribution.getAttributionId();
  await OnboardingService.startOnboarding({ detail: { email }, adjustDeviceId, attributionId });
  await OnboardingService.createAccount({ email });
  await bringReferral();
  await storage.setItem(OnboardingUserData.EMAIL, email);
  Analytics.track(Events.OB.OB_SEND_VALIDATION_EMAIL);
}

/** A code that the bank doesn't take is forgotten, or no later try could succeed. */
async function bringReferral(): Promise<void> {
  try {
    await OnboardingService.saveReferralCode(await storage.getItem(referralCodeKey));
  } catch (error) {
    const { status = 0 } = ServiceError.from(error);
    if (status >= 400 && status < 500)
      await Promise.all([referralCodeKey, referralSuccessTitle, referralSuccessBody].map(storage.removeItem));
    throw error;
  }
}
