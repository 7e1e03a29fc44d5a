import { goHome } from '../goHome';
import { type AnyNavigation, type Route, resetTo } from '../resetTo';
import type { Ending } from './NewDoneScreen.types';

/**
 * Ends a flow on the newer done screen. Nobody goes back into what is done: Back leads home, or to the page that is to
 * lie between.
 */
export function showNewDoneScreen(navigation: AnyNavigation, params: Ending, ...between: Route[]): void {
  resetTo(navigation, [
    { name: 'HomeStack' },
    ...between,
    { name: 'GenericStack', params: { screen: 'NewDoneScreen', params: { onFinish: goHome, ...params } } },
  ]);
}
