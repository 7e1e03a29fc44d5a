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
  else if (typeof redirectScreen === 'string') navigation.dispatch(StackActions.replace(redirectScreen));
  else {
    redirectAction?.();
    resetTo(navigation, redirectScreen, redirectAction ? 0 : Math.min(1, redirectScreen.length - 1));
  }
}
