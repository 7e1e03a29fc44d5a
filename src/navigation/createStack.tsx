import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackHeaderProps,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';

import { isOrdering } from '@/store/ordersOnTheWay';

import { AppHeader } from './AppHeader';
import { GOING_BACK } from './goingBack';
import { PageBoundary } from './PageBoundary';
import { StackView } from './StackView';

type Place = { screen?: string; params?: Place } | undefined;
/** The payload of a navigation action. */
type Given = { params?: Place; pop?: boolean };

/**
 * Copies the parameters that open a nested screen. The library ignores an object that it has seen before, and a deep
 * link always passes the same one: without a copy, it would open the stack's first screen the second time.
 */
const fresh = (params: Place): Place =>
  params && { ...params, ...(params.screen && params.params && { params: fresh(params.params) }) };

/**
 * `navigate` returns to a route that is already open instead of pushing a second copy of it. Nobody goes back while an
 * order is on its way: they would miss its result, and could order again.
 */
function ReturningRouter(options: StackRouterOptions): ReturnType<typeof StackRouter> {
  const router = StackRouter(options);
  return {
    ...router,
    getStateForAction(state, action, tools) {
      if (GOING_BACK.has(action.type) && isOrdering()) return state;
      const given = ('payload' in action ? action.payload : undefined) as Given | undefined;
      if (!given) return router.getStateForAction(state, action, tools);
      const payload = {
        ...given,
        ...(given.params && { params: fresh(given.params) }),
        ...(action.type === 'NAVIGATE' && { pop: given.pop ?? true }),
      };
      return router.getStateForAction(state, { ...action, payload } as typeof action, tools);
    },
  };
}

const header = (props: NativeStackHeaderProps) => <AppHeader {...props} />;

function Stack({ screenOptions, ...props }: NativeStackNavigatorProps) {
  const { state, descriptors, describe, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(ReturningRouter, {
    ...props,
    screenLayout: PageBoundary,
    screenOptions: (screen) => ({
      header,
      ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
    }),
  });
  return render(
    <StackView state={state} descriptors={descriptors} describe={describe} navigation={navigation} />,
  );
}

/** The stack navigator of this app: every stack is made here, so that all look and go back alike. */
export const createStack = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;
