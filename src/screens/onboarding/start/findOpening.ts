import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';
import { OnboardingService } from '@/services/OnboardingService';
import SessionStore from '@/store/SessionStore';

import { isResumeStep, type OnboardingStepRoute } from './resumeSteps';

/** Whether accounts can be opened now, and where the one that was begun on this phone goes on. */
export async function findOpening(): Promise<{ isClosed?: boolean; lastStep?: OnboardingStepRoute }> {
  const { flowStatusType } = await FlowStatusService.isFlowEnabled(FlowTypes.ONBOARDING);
  if (flowStatusType !== 'ENABLED') return { isClosed: true };
  SessionStore.onboarding.isError = false;
  const lastStep = await OnboardingService.getLastOnboardingStep().catch(() => null);
  return isResumeStep(lastStep) ? { lastStep } : {};
}
