import { StackActions } from '@react-navigation/native';

import { type AnyNavigation, resetTo } from '../resetTo';
import type { DoneScreenParams } from './DoneScreen.types';

type Leaving = Pick<DoneScreenParams, 'onRedirect' | 'redirectScreen' | 'redirectAction'>;

/** Where the button of the done screen leads. */
export function leaveDone(
  navigation: AnyNavigation,
  { onRedirect, redirectScreen = '', redirectAction }: Leaving,
): void {
  if (onRedirect) onRedirect();
  // Back to the screen if it is open below, else in the place of this one.
  else if (typeof redirectScreen === 'string') navigation.dispatch(StackActions.popTo(redirectScreen));
  else {
    redirectAction?.();
    resetTo(navigation, redirectScreen, redirectAction ? 0 : Math.min(1, redirectScreen.length - 1));
  }
}
