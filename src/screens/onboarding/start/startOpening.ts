import { Events } from '@/constants/Events';
import {
  OnboardingStep,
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
  await instead(async () => {
    const adjustDeviceId = await attribution.getDeviceId();
    const attributionId = await attribution.getAttributionId();
    await OnboardingService.startOnboarding({ detail: { email }, adjustDeviceId, attributionId });
    await OnboardingService.createAccount({ email });
  });
  await bringReferral();
  await storage.setItem(OnboardingUserData.EMAIL, email);
  Analytics.track(Events.OB.OB_SEND_VALIDATION_EMAIL);
}

/** The opening that was begun before on this phone can be gone on with if no new one takes its place. */
async function instead(start: () => Promise<void>): Promise<void> {
  const [id, step] = [await OnboardingService.getOnboardingToken(), await storage.getItem(OnboardingStep)];
  try {
    await start();
  } catch (error) {
    if (id) await OnboardingService.setOnboardingToken(id);
    if (step) await storage.setItem(OnboardingStep, step);
    throw error;
  }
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
