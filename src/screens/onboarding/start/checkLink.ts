import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { bringReferral } from '../bringReferral';
import { findLastStep } from './findOpening';
import type { OnboardingStepRoute } from './resumeSteps';

/** How long the welcome screen shows at least. */
const WELCOME_MS = 3000;

/** Returns the step that a mailed link leads to. The link has expired if it isn't for this phone's latest opening. */
export async function checkLink(token: string): Promise<OnboardingStepRoute | 'expired' | 'foreignPhone'> {
  const lastStep = await findLastStep();
  const isCurrent = await OnboardingService.validationLinkEmail(token);
  if (isCurrent) void bringReferral().catch(noop);
  try {
    await inTime(OnboardingService.validateDeviceID());
  } catch (error) {
    if (ServiceError.from(error).status === 422) return 'foreignPhone';
  }
  await timeout(WELCOME_MS);
  if (!isCurrent) return 'expired';
  return lastStep ?? 'PreOBTyCScreen';
}
