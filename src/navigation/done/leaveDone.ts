import { StackActions } from '@react-navigation/native';

import { type AnyNavigation, resetTo } from '../resetTo';
import type { DoneScreenParams } from './DoneScreen.types';

type Leaving = Pick<DoneScreenParams, 'onRedirect' | 'redirectScreen' | 'redirectAction'>;

/** Leaves the done screen. Called when its button is pressed. */
export function leaveDone(
  navigation: AnyNavigation,
  { onRedirect, redirectScreen = '', redirectAction }: Leaving,
): void {
  if (onRedirect) onRedirect();
  // Returns to the screen if it is open, else replaces the done screen with it.
  else if (typeof redirectScreen === 'string') navigation.dispatch(StackActions.popTo(redirectScreen));
  else {
    redirectAction?.();
    resetTo(navigation, redirectScreen, redirectAction ? 0 : Math.min(1, redirectScreen.length - 1));
  }
}
