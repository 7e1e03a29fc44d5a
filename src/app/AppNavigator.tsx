import type { NavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { HeaderBackImage } from '@/navigation/HeaderKit';
import {
  BlueHeader,
  firstScreen,
  frontHasOwnHeader,
  getHeaderRight,
  getTitle,
  type HeaderRoute,
  hideHeaderShown,
} from '@/navigation/HeaderOptions';
import { setHomeTabs } from '@/navigation/homeTabs';
import { setFeatures } from '@/navigation/lateFeatures';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RootStackParams } from '@/navigation/RootStackParams';

import { type AnyScreen, genericFeatures, homeTabs, rootFeatures } from './features';

type RootRoute = keyof RootStackParams;
type OptionsArgs = { route: HeaderRoute; navigation: { getState(): NavigationState } };
type Options = NativeStackNavigationOptions | ((args: OptionsArgs) => NativeStackNavigationOptions);

const noHeader: Options = { headerShown: false };
const backImage: Options = { headerShown: false, ...HeaderBackImage() };
const emptyTitle: Options = { title: '' };

/** Whether the shared screens stand under the root's header is decided once per navigation state. */
const decisions = new WeakMap<object, boolean>();
function rootHeaderShown(route: HeaderRoute): boolean {
  const moment = route.state ?? route;
  const decided = decisions.get(moment) ?? (hideHeaderShown(route) && !frontHasOwnHeader(route));
  decisions.set(moment, decided);
  return decided;
}

const genericHeader: Options = ({ route, navigation }) => {
  const current =
    (navigation.getState().routes as HeaderRoute[]).find(({ key }) => key === route.key) ?? route;
  const feature: AnyScreen | undefined =
    genericFeatures[firstScreen(current).name as keyof typeof genericFeatures];
  return {
    headerShown: rootHeaderShown(current),
    ...BlueHeader({ params: { title: getTitle(current) || (feature?.title && getText(feature.title)) } }),
    headerRight: getHeaderRight(current),
  };
};

/** Of the routes that are no feature with headers of its own. */
const options: Partial<Record<RootRoute, Options>> = {
  RootStack: noHeader,
  LoginStack: noHeader,
  OBStack: noHeader,
  OBStepWelcomeBackSplashScreen: noHeader,
  PreOBStepSelectObjectivesScreen: emptyTitle,
  OBStepSetAddressScreen: emptyTitle,
  OBStepCreateUserScreen: { title: '', headerBackVisible: false },
  ForgotPasswordStep2Screen: BlueHeader({ params: { title: getText('forgot.resetPassTitle') } }),
  HomeStack: noHeader,
  GenericStack: genericHeader,
  CopaAmericaStack: noHeader,
  MoreInformationStack: noHeader,
};

const components: Record<RootRoute, AnyScreen> = {
  GenericStack: lazyScreen(() => import('./GenericStack')),
  ...rootFeatures,
};
const names = Object.keys(components) as RootRoute[];
setHomeTabs(homeTabs);
setFeatures({ ...components, ...genericFeatures, CreditCard: homeTabs.CreditCard });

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
          options={(options[name] ?? backImage) as NativeStackNavigationOptions}
        />
      ))}
    </Stack.Navigator>
  );
}
