import { type AnyNavigation, resetTo } from '../resetTo';
import type { CustomDoneScreenParams } from './CustomDoneScreen.types';

export function showCustomDoneScreen(navigation: AnyNavigation, params?: CustomDoneScreenParams): void {
  resetTo(navigation, [{ name: 'CustomDoneScreen', params }]);
}
