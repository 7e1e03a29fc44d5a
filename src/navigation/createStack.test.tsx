import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { forgetOrders, staying } from '@/store/ordersOnTheWay';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';

import { createStack } from './createStack';
import { resetTo } from './resetTo';

const Root = createStack();
const Inner = createStack();

let isBroken = false;

function Page({ route }: { route: { name: string; params?: object } }) {
  if (isBroken && route.name === 'Second') throw new TypeError('Juan Pérez is not a function');
  return <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>;
}

const Feature = () => (
  <Inner.Navigator>
    <Inner.Screen name="First" component={Page} />
    <Inner.Screen name="Second" component={Page} />
  </Inner.Navigator>
);

const ref = createNavigationContainerRef<Record<string, object | undefined>>();

type History = ReturnType<typeof ref.getRootState>;
type Action = Parameters<typeof ref.dispatch>[0];

/** Returns the names of the open routes, those of a nested stack in brackets. */
function history(state: History = ref.getRootState()): string {
  const names = state?.routes.map((route) =>
    route.state ? `${route.name}[${history(route.state as History)}]` : route.name,
  );
  return names?.join(' ') ?? '';
}

const go = (action: Action) => act(async () => ref.dispatch(action));

beforeEach(async () => {
  await render(
    <NavigationContainer ref={ref}>
      <Root.Navigator>
        <Root.Screen name="Home" component={Page} />
        <Root.Screen name="Feature" component={Feature} />
        <Root.Screen name="Other" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

test('a nested screen opens with its own parameters', async () => {
  await go(CommonActions.navigate('Feature', { screen: 'Second', params: { amount: 5 } }));
  expect(history()).toBe('Home Feature[Second]');
  expect(screen.getByText('Second {"amount":5}')).toBeVisible();
});

test('the same parameters object opens a nested screen every time', async () => {
  const place = { screen: 'Second', params: { amount: 5 } };
  for (const open of [CommonActions.navigate, StackActions.push]) {
    await go(open('Feature', place));
    expect(history()).toBe('Home Feature[Second]');
    await go(CommonActions.goBack());
  }
});

test('navigating to a route that is open returns to it', async () => {
  await go(CommonActions.navigate('Feature', { screen: 'First' }));
  await go(CommonActions.navigate('Second'));
  await go(CommonActions.navigate('First'));
  expect(history()).toBe('Home Feature[First]');
  await go(CommonActions.navigate('Home'));
  expect(history()).toBe('Home');
});

test('`replace` with the same stack opens a new one', async () => {
  await go(CommonActions.navigate('Feature', { screen: 'Second' }));
  await go(StackActions.replace('Feature', { screen: 'First' }));
  expect(history()).toBe('Home Feature[First]');
});

test('`resetTo` resets the caller’s navigator, or the parent’s if the caller’s lacks the route', async () => {
  await go(CommonActions.navigate('Feature', { screen: 'First' }));
  await go(CommonActions.navigate('Second'));
  const inner = ref.getRootState()?.routes[1]?.state?.key;
  const caller = { dispatch: (action: object) => ref.dispatch({ ...action, target: inner } as Action) };

  await act(async () => resetTo(caller as never, [{ name: 'Second', params: { done: true } }]));
  expect(history()).toBe('Home Feature[Second]');

  // Dispatched without a target, as by a screen, the action also reaches the parent navigators.
  await act(async () => resetTo(ref as never, [{ name: 'Other' }]));
  expect(history()).toBe('Other');
});

test('nobody goes back while an order is on its way, but its end and the end of the session may', async () => {
  await go(CommonActions.navigate('Feature', { screen: 'First' }));
  const { promise: answer, resolve: arrive } = Promise.withResolvers<void>();
  const told = staying(answer).then(() => ref.dispatch(CommonActions.goBack()));
  for (const leave of [CommonActions.goBack(), StackActions.popToTop(), StackActions.pop()]) await go(leave);
  expect(history()).toBe('Home Feature[First]');
  arrive();
  await act(() => told);
  expect(history()).toBe('Home');

  await go(CommonActions.navigate('Feature', { screen: 'First' }));
  void staying(new Promise(() => undefined));
  forgetOrders();
  await go(CommonActions.goBack());
  expect(history()).toBe('Home');
});

test('a page that can’t be drawn keeps the session, and offers the way home and a retry', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  startStore();
  SessionStore.user.token = 'live';
  isBroken = true;
  await go(CommonActions.navigate('Feature', { screen: 'Second' }));
  expect(screen.getByText('¡Ocurrió un error!')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Volver al inicio' })).toBeVisible();

  isBroken = false;
  await fireEvent.press(screen.getByRole('button', { name: 'Reintentar' }));
  expect(screen.getByText(/^Second/)).toBeVisible();
  expect(SessionStore.user.token).toBe('live');
});
