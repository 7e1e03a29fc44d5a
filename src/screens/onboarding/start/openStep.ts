import { type Route, resetTo } from '@/navigation/resetTo';
import { endSession } from '@/services/session/endSession';
import { navigationRef } from '@/utils/navigationRef';

import type { OnboardingStepRoute } from './resumeSteps';

/** The pages of an opening on which the applicant has nothing to lose: "Revisá tu e-mail", and the results. */
const WITHOUT_DATA = /(OpenEmail|Done|Error|Exit)Screen$|^OBError$/;

/** The page of the mailed link. */
const LINK = 'OBStepWelcomeBackSplashScreen';

type OpenRoute = NonNullable<ReturnType<typeof navigationRef.getRootState>>['routes'][number];

/** Whether people would lose something if this route closed: their home, photos, or what they have typed. */
function isKept({ name, state }: OpenRoute): boolean {
  if (name !== 'OBStack') return name !== 'RootStack' && name !== LINK;
  const page = state?.routes.at(-1)?.name;
  return page !== undefined && !WITHOUT_DATA.test(page);
}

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
    const isSame = (route.params as Opened)?.params?.token === token;
    if (route.name !== 'OBStack' && route.name !== LINK) below.push(route);
    else if (isSame && isKept(route)) opening = route;
  }
  resetTo(navigationRef, [...below, opening]);
}

/**
 * Leaves the page of a mailed link that opens nothing. Leads back to the page below, or to the login if there is nothing
 * to lose.
 */
export function leaveLink(): void {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const below = routes.filter(({ name }) => name !== LINK);
  if (below.some(isKept)) resetTo(navigationRef, below);
  else endSession();
}
