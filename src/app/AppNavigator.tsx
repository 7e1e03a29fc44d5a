import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueTitle } from '@/navigation/HeaderOptions';
import { type AnyScreen, setFeatures } from '@/navigation/lateFeatures';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RootStackParams } from '@/navigation/RootStackParams';

import { CreditCard, fetchedWhenOpened, genericFeatures, rootFeatures } from './features';

type RootRoute = keyof RootStackParams;
const noHeader: NativeStackNavigationOptions = { headerShown: false };
const emptyTitle: NativeStackNavigationOptions = { title: '' };

/** The headers of the routes that don't have their own. */
const options: Partial<Record<RootRoute, NativeStackNavigationOptions>> = {
  GenericStack: { ...noHeader, gestureEnabled: false }, // a swipe would close the end of an order
  PreOBStepSelectObjectivesScreen: emptyTitle,
  OBStepSetAddressScreen: emptyTitle,
  OBStepCreateUserScreen: { title: '', headerBackVisible: false },
  ForgotPasswordStep2Screen: blueTitle(getText('forgot.resetPassTitle')),
};

const components: Record<RootRoute, AnyScreen> = {
  GenericStack: lazyScreen(() => import('./GenericStack')),
  ...rootFeatures,
};
const names = Object.keys(components) as RootRoute[];
setFeatures({ ...components, ...genericFeatures, CreditCard }, fetchedWhenOpened);

const Stack = createStack<RootStackParams>();

/** The root stack: every feature is one of its routes, so any screen can open any feature. */
export function AppNavigator() {
  return (
    <Stack.Navigator initialRouteName="RootStack">
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={components[name]}
          options={options[name] ?? noHeader}
        />
      ))}
    </Stack.Navigator>
  );
}
