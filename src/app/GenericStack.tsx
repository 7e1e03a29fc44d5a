import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { NewDoneScreen } from '@/navigation/done/NewDoneScreen';
import { ErrorScreen } from '@/navigation/ErrorScreen';
import { ExitScreen } from '@/navigation/ExitScreen';
import type { GenericStackParams } from '@/navigation/GenericStackParams';
import { HeaderBack } from '@/navigation/HeaderBack';
import { BlueHeader, blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import type { AnyScreen } from '@/navigation/lateFeatures';
import { Colors } from '@/theme/Colors';

import { genericFeatures } from './features';

type Options = NativeStackNavigationOptions | ((args: StackScreenArgs) => NativeStackNavigationOptions);

const noHeader: Options = { headerShown: false };
/** Header options with the title from the route's parameters, or else from `genericFeatures`. */
const feature =
  (name: keyof typeof genericFeatures): Options =>
  ({ route, navigation }) => {
    const { title }: AnyScreen = genericFeatures[name];
    return blueScreen({ route: { params: { title: title && getText(title), ...route.params } }, navigation });
  };
const titled =
  (title: string): Options =>
  ({ navigation }) =>
    blueScreen({ route: { params: { title } }, navigation });

/** Header options whose back arrow calls the screen's `onPress`, which saves the order of the shortcuts. */
const savingArrow: Options = ({ route }) => ({
  ...BlueHeader(route),
  gestureEnabled: false,
  headerLeft: () => (
    <HeaderBack
      tintColor={Colors.white}
      onPress={() => (route.params as GenericStackParams['SortShortcutsScreen'])?.onPress?.()}
    />
  ),
});

const options: Record<keyof GenericStackParams, Options> = {
  CoinsTransactionsScreen: feature('CoinsTransactionsScreen'),
  SortShortcutsScreen: savingArrow,
  ErrorScreen: {},
  ExchangeScreen: blueScreen,
  DoneScreen: noHeader,
  NewDoneScreen: noHeader,
  ConfirmScreen: titled(getText('confirm')),
  ExitScreen: {},
  StatementsScreen: feature('StatementsScreen'),
  EnterSmsScreen: titled(getText('obSelectCode.validateTitle')),
  StepValidationSmsScreen: titled(getText('obSelectCode.validateTitle')),
  StepSelectCodeChannel: titled(getText('obSelectCode.validateTitle')),
  SecurityAndPrivacyScreen: feature('SecurityAndPrivacyScreen'),
  WOCTabStack: feature('WOCTabStack'),
  EntUnoDetailsEventScreen: titled(getText('entUnoDetailsEvent.header')),
  Siglo21InfoScreen: titled(getText('creditCardRequest.title')),
  ExtractionStack: feature('ExtractionStack'),
  ReceiptsStack: feature('ReceiptsStack'),
  ContactStack: noHeader,
};

const screens: Record<keyof GenericStackParams, AnyScreen> = {
  ...{ ConfirmScreen, DoneScreen, ErrorScreen, ExitScreen, NewDoneScreen },
  ...genericFeatures,
};

const Stack = createStack<GenericStackParams>();
const names = Object.keys(options) as (keyof GenericStackParams)[];

/** The screens that many features share. */
export default function GenericStack() {
  return (
    <Stack.Navigator screenOptions={{ gestureEnabled: false }}>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} options={options[name]} />
      ))}
    </Stack.Navigator>
  );
}
