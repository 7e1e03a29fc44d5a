import type { ParamListBase, Router } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

import { AppHeader } from './AppHeader';
import { createNativeStackNavigator } from './nativeStack';

// biome-ignore lint/suspicious/noExplicitAny: the router's own action types are not exported
type AnyRouter = Router<any, any>;

type Place = { screen?: string; params?: Place } | undefined;

/**
 * A navigator follows the same object once: a second opening of the place that it names would end on the first screen.
 * The table of links hands over constants, so every opening gets a copy.
 */
const fresh = (params: Place): Place =>
  params && { ...params, ...(params.screen && params.params && { params: fresh(params.params) }) };

/**
 * `navigate` returns to a route that is already open instead of pushing a second copy of it. `UNSTABLE_router` may change
 * with any upgrade: createStack.test.tsx tells. A navigator of our own around `NativeStackView` would do without it.
 */
const returning = (original: AnyRouter): Partial<AnyRouter> => ({
  getStateForAction(state, { payload, ...action }, options) {
    const own = payload?.params ? { ...payload, params: fresh(payload.params) } : payload;
    return original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...own, pop: own.pop ?? true } }
        : { ...action, payload: own },
      options,
    );
  },
});

const header = (props: NativeStackHeaderProps) => <AppHeader {...props} />;

/** The stack navigator of this app: every stack is made here, so that all look and go back alike. */
export function createStack<Params extends ParamListBase>() {
  const { Navigator, ...rest } = createNativeStackNavigator<Params>();
  type NavigatorProps = ComponentProps<typeof Navigator>;
  // biome-ignore lint/correctness/noComponentHookFactories: made once per stack, while its module loads
  function StackNavigator({ screenOptions, ...props }: NavigatorProps) {
    const options: NavigatorProps['screenOptions'] = (screen) => ({
      header,
      ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
    });
    return <Navigator UNSTABLE_router={returning} screenOptions={options} {...props} />;
  }
  return { Navigator: StackNavigator, ...rest };
}
