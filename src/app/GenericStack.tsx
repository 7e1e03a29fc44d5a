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
import { Colors } from '@/theme/Colors';

import { type AnyScreen, genericFeatures } from './features';

type Options = NativeStackNavigationOptions | ((args: StackScreenArgs) => NativeStackNavigationOptions);

const noHeader: Options = { headerShown: false };
const titled =
  (title: string): Options =>
  ({ navigation }) =>
    blueScreen({ route: { params: { title } }, navigation });

/** The order of the shortcuts is saved on the way out, so the arrow calls what the screen left for it. */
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

const screens: Record<keyof GenericStackParams, { component?: AnyScreen; options: Options }> = {
  CoinsTransactionsScreen: { options: noHeader },
  SortShortcutsScreen: { options: savingArrow },
  ErrorScreen: { component: ErrorScreen, options: {} },
  ExchangeScreen: { options: blueScreen },
  DoneScreen: { component: DoneScreen, options: noHeader },
  NewDoneScreen: { component: NewDoneScreen, options: noHeader },
  ConfirmScreen: { component: ConfirmScreen, options: titled(getText('confirm')) },
  ExitScreen: { component: ExitScreen, options: {} },
  StatementsScreen: { options: noHeader },
  EnterSmsScreen: { options: titled(getText('obSelectCode.validateTitle')) },
  StepValidationSmsScreen: { options: titled(getText('obSelectCode.validateTitle')) },
  StepSelectCodeChannel: { options: titled(getText('obSelectCode.validateTitle')) },
  SecurityAndPrivacyScreen: { options: noHeader },
  WOCTabStack: { options: noHeader },
  EntUnoDetailsEventScreen: { options: titled(getText('entUnoDetailsEvent.header')) },
  Siglo21InfoScreen: { options: titled(getText('creditCardRequest.title')) },
  ExtractionStack: { options: noHeader },
  ReceiptsStack: { options: noHeader },
  ContactStack: { options: noHeader },
};

const Stack = createStack<GenericStackParams>();
const names = Object.keys(screens) as (keyof GenericStackParams)[];

/** The screens that many features share. The root draws a header above those that have none of their own. */
export default function GenericStack() {
  return (
    <Stack.Navigator screenOptions={{ gestureEnabled: false }}>
      {names.map((name) => {
        const component = genericFeatures[name] ?? screens[name].component;
        return component ? (
          <Stack.Screen key={name} name={name} component={component} options={screens[name].options} />
        ) : null;
      })}
    </Stack.Navigator>
  );
}
