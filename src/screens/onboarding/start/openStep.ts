import { type Route, resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

import type { OnboardingStepRoute } from './resumeSteps';

/** The pages of an opening on which the applicant has nothing to lose: "Revisá tu e-mail", and the results. */
const WITHOUT_DATA = /(OpenEmail|Done|Error|Exit)Screen$|^OBError$/;

/**
 * Replaces the page of the mailed link with the opening, at this step. If the applicant was in the middle of the opening,
 * it goes on where it was, with the photos and whatever was typed. All other open pages stay below.
 */
export function openStep(step: OnboardingStepRoute): void {
  const below: Route[] = [];
  let opening: Route = { name: 'OBStack', params: { screen: step } };
  for (const route of navigationRef.getRootState()?.routes ?? []) {
    const page = route.state?.routes.at(-1)?.name;
    if (route.name !== 'OBStack' && route.name !== 'OBStepWelcomeBackSplashScreen') below.push(route);
    else if (page && !WITHOUT_DATA.test(page)) opening = route;
  }
  resetTo(navigationRef, [...below, opening]);
}
