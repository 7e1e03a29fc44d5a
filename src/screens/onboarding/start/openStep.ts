import { type Route, resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

import type { OnboardingStepRoute } from './resumeSteps';

/** The pages of an opening on which the applicant has nothing to lose: "Revisá tu e-mail", and the results. */
const WITHOUT_DATA = /(OpenEmail|Done|Error|Exit)Screen$|^OBError$/;

/** The parameters of an `OBStack`. `token` is the id of its opening. */
type Opened = { params?: { token?: string | null } } | undefined;

/**
 * Replaces the page of the mailed link with the opening, at this step. If the applicant was in the middle of this same
 * opening, it goes on where it was, with the photos and whatever was typed. All other open pages stay below.
 */
export function openStep(step: OnboardingStepRoute, token: string): void {
  const below: Route[] = [];
  let opening: Route = { name: 'OBStack', params: { screen: step, params: { token } } };
  for (const route of navigationRef.getRootState()?.routes ?? []) {
    const page = route.state?.routes.at(-1)?.name;
    const isSame = (route.params as Opened)?.params?.token === token;
    if (route.name !== 'OBStack' && route.name !== 'OBStepWelcomeBackSplashScreen') below.push(route);
    else if (isSame && page && !WITHOUT_DATA.test(page)) opening = route;
  }
  resetTo(navigationRef, [...below, opening]);
}
