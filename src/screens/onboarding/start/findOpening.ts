import { FlowTypes } from '@/constants/FlowTypes';
import { OnboardingStep } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { OnboardingService } from '@/services/OnboardingService';
import { noop } from '@/utils/noop';

import { isResumeStep, type OnboardingStepRoute } from './resumeSteps';

/** Returns the step from which this phone can resume an interrupted opening, if there is one. */
export async function findLastStep(): Promise<OnboardingStepRoute | undefined> {
  if (!(await storage.getItem(OnboardingStep).catch(noop))) return undefined; // new applicants needn't wait for the bank
  if (!(await OnboardingService.getOnboardingToken())) return undefined; // the phone couldn't keep the opening's id
  const lastStep = await OnboardingService.getLastOnboardingStep().catch(() => null);
  return isResumeStep(lastStep) ? lastStep : undefined;
}

/** Checks whether accounts can be opened now, and whether there is an opening to resume. */
export async function findOpening(): Promise<{
  isClosed?: true;
  lastStep?: OnboardingStepRoute | undefined;
}> {
  return (await whyClosed(FlowTypes.ONBOARDING)) ? { isClosed: true } : { lastStep: await findLastStep() };
}
