import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { BackButton, BlueHeader, blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';
import { Colors } from '@/theme/Colors';

import { EnterAmountToPayScreen } from './amount/EnterAmountToPayScreen';
import { ManageCardsScreen } from './cards/ManageCardsScreen';
import { EnterSecurityCodeCardScreen } from './code/EnterSecurityCodeCardScreen';
import { ConfirmPaymentScreen } from './confirm/ConfirmPaymentScreen';
import { PaymentSuccessScreen } from './done/PaymentSuccessScreen';
import { OBModoScreen } from './entry/OBModoScreen';
import { ValidatedPhoneScreen } from './entry/ValidatedPhoneScreen';
import { leadsHome } from './leadsHome';
import type { ModoStackParams } from './ModoStackParams';
import { MakePaymentScreen } from './methods/MakePaymentScreen';
import { QrScanner } from './scan/QrScanner';
import { TyCFaqsScreen } from './terms/TyCFaqsScreen';
import { TyCModoScreen } from './terms/TyCModoScreen';

const Stack = createStack<ModoStackParams>();

const noHeader: NativeStackNavigationOptions = { headerShown: false };

type PaymentArgs = StackScreenArgs & { route: { params: Parameters<typeof leadsHome>[0] } };

/** Shows a cross if back leads home, or an arrow if it leads to the previous step. */
function paymentHeader({ navigation, route }: PaymentArgs): NativeStackNavigationOptions {
  const isEnd = leadsHome(route.params);
  return { ...BlueHeader(route), ...BackButton(navigation, Colors.white, isEnd, isEnd) };
}

/** The interbank wallet: pays shops by their codes, with linked cards or from the account. */
export default function ModoStack() {
  const method = getText('modo.selectPayMethod');
  return (
    <Stack.Navigator initialRouteName="OBModoScreen" screenOptions={blueScreen}>
      <Stack.Screen name="OBModoScreen" component={OBModoScreen} options={{ headerLeft: () => null }} />
      <Stack.Screen name="QrScanner" component={QrScanner} options={noHeader} />
      <Stack.Screen
        name="MakePaymentScreen"
        component={MakePaymentScreen}
        options={paymentHeader}
        initialParams={{ title: method }}
      />
      <Stack.Screen {...titledScreen({ EnterAmountToPayScreen }, getText('newActions.qrPayment'))} />
      <Stack.Screen name="ValidatedPhoneScreen" component={ValidatedPhoneScreen} />
      <Stack.Screen
        name="EnterSecurityCodeCardScreen"
        component={EnterSecurityCodeCardScreen}
        options={paymentHeader}
        initialParams={{ title: getText('modo.securityCode') }}
      />
      <Stack.Screen name="PaymentSuccessScreen" component={PaymentSuccessScreen} options={noHeader} />
      <Stack.Screen name="TyCFaqsScreen" component={TyCFaqsScreen} options={noHeader} />
      <Stack.Screen {...titledScreen({ ConfirmPaymentScreen }, method)} />
      <Stack.Screen {...titledScreen({ ManageCardsScreen }, getText('modo.linkedCards'))} />
      <Stack.Screen {...titledScreen({ TyCModoScreen }, getText('modo.scanQr'))} />
    </Stack.Navigator>
  );
}
