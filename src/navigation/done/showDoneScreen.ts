import { type AnyNavigation, resetTo } from '../resetTo';
import type { DoneScreenParams } from './DoneScreen.types';

/** Ends the flow of the caller's stack on its done screen. */
export function showDoneScreen(navigation: AnyNavigation, params?: DoneScreenParams): void {
  resetTo(navigation, [{ name: 'DoneScreen', params }]);
}
