import { type AnyNavigation, resetTo } from '../resetTo';
import type { DoneScreenParams } from './DoneScreen.types';

/** Replaces all screens of the caller's stack with its done screen. */
export function showDoneScreen(navigation: AnyNavigation, params?: DoneScreenParams): void {
  resetTo(navigation, [{ name: 'DoneScreen', params }]);
}
