import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { backFrom } from './backFrom';
import { createStack } from './createStack';

const Stack = createStack();
const ref = createNavigationContainerRef();
const front = () => ref.getCurrentRoute()?.name;

let late: () => void;
function Waiting({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  useEffect(() => {
    late = backFrom(navigation);
  }, [navigation]);
  return null;
}

test('who has left a page that was waiting isn’t led back a second time', async () => {
  await render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        {['Home', 'Cards', 'Waiting'].map((name) => (
          <Stack.Screen key={name} name={name} component={Waiting} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => ref.dispatch(CommonActions.navigate('Cards')));
  await act(async () => ref.dispatch(CommonActions.navigate('Waiting')));
  await act(async () => late());
  expect(front()).toBe('Cards');
  await act(async () => late());
  expect(front()).toBe('Cards');
});
