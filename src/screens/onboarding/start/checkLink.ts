import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { bringReferral } from '../bringReferral';
import { isResumeStep, type OnboardingStepRoute } from './resumeSteps';

/** So long the applicant is welcomed at least. */
const WELCOME_MS = 3000;

/** Where a mailed link leads: on with its opening, unless another one has begun since or the phone is somebody's. */
export async function checkLink(token: string): Promise<OnboardingStepRoute | 'expired' | 'foreignPhone'> {
  const lastStep = await OnboardingService.getLastOnboardingStep().catch(() => null);
  const isCurrent = await OnboardingService.validationLinkEmail(token);
  if (isCurrent) void bringReferral().catch(noop);
  try {
    await OnboardingService.validateDeviceID();
  } catch (error) {
    if (ServiceError.from(error).status === 422) return 'foreignPhone';
  }
  await timeout(WELCOME_MS);
  if (!isCurrent) return 'expired';
  return isResumeStep(lastStep) ? lastStep : 'PreOBTyCScreen';
}
