import { CommonActions, StackActions } from '@react-navigation/native';

import { type AnyNavigation, resetTo } from '../resetTo';
import type { CustomErrorScreenParams } from './CustomErrorScreen.types';

const route = (params?: CustomErrorScreenParams) => ({
  name: 'CustomErrorScreen',
  params: { redirectScreen: 'HomeStack', ...params },
});

/** Opens the error page above the caller's screen. */
export function showErrorScreen(navigation: AnyNavigation, params?: CustomErrorScreenParams): void {
  const { name, params: given } = route(params);
  navigation.dispatch(CommonActions.navigate(name, given));
}

/** Puts the error page in the place of the caller's screen. */
export function setErrorScreen(navigation: AnyNavigation, params?: CustomErrorScreenParams): void {
  const { name, params: given } = route(params);
  navigation.dispatch(StackActions.replace(name, given));
}

/** Replaces all screens of the caller's stack with the error page. */
export function resetToErrorScreen(navigation: AnyNavigation, params?: CustomErrorScreenParams): void {
  resetTo(navigation, [route(params)]);
}
