import { goHome } from '../goHome';
import { type AnyNavigation, type Route, resetTo } from '../resetTo';
import type { Ending } from './NewDoneScreen.types';

/**
 * Ends a flow on the newer done screen. The flow's screens leave the history, so Back leads to the last route of
 * `between`, or else home.
 */
export function showNewDoneScreen(navigation: AnyNavigation, params: Ending, ...between: Route[]): void {
  resetTo(navigation, [
    { name: 'HomeStack' },
    ...between,
    { name: 'GenericStack', params: { screen: 'NewDoneScreen', params: { onFinish: goHome, ...params } } },
  ]);
}
