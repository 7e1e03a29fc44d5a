import type { ParamListBase, Router } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, type ReactElement, Suspense } from 'react';

import { ScreenLoading } from './ScreenLoading';

// biome-ignore lint/suspicious/noExplicitAny: the router's own action types are not exported
type AnyRouter = Router<any, any>;

/** `navigate` returns to a route that is already open instead of pushing a second copy of it. */
const returning = (original: AnyRouter): Partial<AnyRouter> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: action.payload.pop ?? true } }
        : action,
      options,
    ),
});

const suspended = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
);

/** The stack navigator of this app: every stack is made here, so that all of them go back alike. */
export function createStack<Params extends ParamListBase>() {
  const { Navigator, ...rest } = createNativeStackNavigator<Params>();
  type NavigatorProps = ComponentProps<typeof Navigator>;
  // biome-ignore lint/correctness/noComponentHookFactories: made once per stack, while its module loads
  function StackNavigator(props: NavigatorProps) {
    return <Navigator UNSTABLE_router={returning} screenLayout={suspended} {...props} />;
  }
  return { Navigator: StackNavigator, ...rest };
}
