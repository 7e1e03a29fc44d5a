import { OnboardingService } from '@/services/OnboardingService';
import { clearCache, clearOnboarding } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { forgetPictures } from './identity/forgetPictures';

/** The opening is over, however it ended: nothing of it is offered again or kept. */
export async function clearOnboardingCache(): Promise<void> {
  forgetPictures();
  clearCache();
  clearOnboarding();
  await OnboardingService.setLastOnboardingStep('').catch(noop);
  await OnboardingService.setOnboardingToken('').catch(noop);
}
