import ScreenNames from '@/navigation/ScreenNames';
import { navigationRef } from '@/utils/navigationRef';

/** To the tab where an opening begins, and an interrupted one goes on. */
export function goToStart(): void {
  if (navigationRef.isReady())
    navigationRef.navigate('RootStack', { screen: ScreenNames.RootStack.PreOBStepEnterEmailScreen });
}
