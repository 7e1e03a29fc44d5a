import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

export type Route = { name: string; params?: object };
/** The `navigation` prop of any screen. */
export type AnyNavigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

/**
 * Replaces the history of the navigator that holds the caller's screen. If that one doesn't have the routes, the
 * nearest parent that has them is reset instead.
 */
export function resetTo(
  navigation: AnyNavigation,
  routes: readonly Route[],
  index = routes.length - 1,
): void {
  navigation.dispatch(CommonActions.reset({ index, routes: [...routes] }));
}
