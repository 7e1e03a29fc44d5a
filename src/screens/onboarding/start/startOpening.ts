import { Events } from '@/constants/Events';
import {
  OnboardingUserData,
  referralCodeKey,
  referralSuccessBody,
  referralSuccessTitle,
} from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { attribution } from '@/platform/attribution';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import Toast from '@/utils/Toast';

import { bringReferral } from '../bringReferral';

/** Starts a new opening, and has the bank send a link to this e-mail address. */
export async function startOpening(email: string): Promise<void> {
  await instead(async () => {
    const adjustDeviceId = await attribution.getDeviceId();
    const attributionId = await attribution.getAttributionId();
    await OnboardingService.startOnboarding({ detail: { email }, adjustDeviceId, attributionId });
    await OnboardingService.validateEmail({ email });
  });
  await storage.setItem(OnboardingUserData.EMAIL, email);
  // A login with this document number ends the opening, but the number may be an earlier applicant's.
  await storage.removeItem(OnboardingUserData.DNI_NUMBER);
  // The link may arrive even if this call fails, so the new opening stays.
  await OnboardingService.sendEmail({ email });
  await bringReferral().catch(forgetRefusedReferral);
  Analytics.track(Events.OB.OB_SEND_VALIDATION_EMAIL);
}

/** Starts a new opening in place of the one on this phone. If that fails, the link to the earlier one still works. */
async function instead(start: () => Promise<void>): Promise<void> {
  const id = await OnboardingService.getOnboardingToken();
  try {
    await start();
  } catch (error) {
    if (id) await OnboardingService.setOnboardingToken(id);
    throw error;
  }
}

/** Forgets a referral code that the bank refuses after all, though the page promised a gift. Other failures keep it. */
async function forgetRefusedReferral(error: unknown): Promise<void> {
  if (ServiceError.from(error).isUnclear) return;
  await Promise.all([referralCodeKey, referralSuccessTitle, referralSuccessBody].map(storage.removeItem));
  Toast.show(getText('openingHelp.codeRefused'), Toast.duration.LONG);
}
