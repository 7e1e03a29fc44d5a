import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { OnboardingService } from '@/services/OnboardingService';

import { isResumeStep, type OnboardingStepRoute } from './resumeSteps';

/** Checks whether accounts can be opened now, and from which step this phone can resume an interrupted opening. */
export async function findOpening(): Promise<{ isClosed?: boolean; lastStep?: OnboardingStepRoute }> {
  if (await whyClosed(FlowTypes.ONBOARDING)) return { isClosed: true };
  const lastStep = await OnboardingService.getLastOnboardingStep().catch(() => null);
  return isResumeStep(lastStep) ? { lastStep } : {};
}
