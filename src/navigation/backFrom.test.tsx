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

test('a page that the customer has left doesn’t close the page in front', async () => {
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
