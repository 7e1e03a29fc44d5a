import { forgetPhotos } from '@/platform/photoCache';
import { OnboardingService } from '@/services/OnboardingService';
import { clearCache, clearOnboarding } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

/** The opening is over, however it ended: nothing of it is offered again or kept. */
export async function clearOnboardingCache(): Promise<void> {
  clearCache();
  clearOnboarding();
  await forgetPhotos().catch(noop);
  await OnboardingService.setLastOnboardingStep('').catch(noop);
  await OnboardingService.setOnboardingToken('').catch(noop);
}
