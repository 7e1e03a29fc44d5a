import { setStepBack } from '@/platform/back';
import { navigationRef } from '@/utils/navigationRef';

/** A screen back, if there is one. */
function stepBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Gives the browser's Back to the navigation whenever no screen or modal takes it. */
export const browserBack = { follow: () => setStepBack(stepBack) };
