import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

export type Route = { name: string; params?: object };
/** The navigation of any screen. */
export type AnyNavigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

/**
 * A fresh history for the navigator of the caller's screen. When it doesn't know the routes, the enclosing
 * navigator that does takes the action.
 */
export function resetTo(
  navigation: AnyNavigation,
  routes: readonly Route[],
  index = routes.length - 1,
): void {
  navigation.dispatch(CommonActions.reset({ index, routes: [...routes] }));
}
