import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { CustomErrorScreen } from '@/navigation/error/CustomErrorScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { QRConfirmScreen } from './confirm/QRConfirmScreen';
import type { QRStackParams } from './QRStackParams';
import { QRGetAmountScreen } from './scan/QRGetAmountScreen';
import { QRMainScreen } from './scan/QRMainScreen';

const Stack = createStack<QRStackParams>();

const noHeader = { headerShown: false };

/** The pages to pay a shop by QR code, straight from the account. No longer linked: new code takes `ModoStack`. */
export default function QRStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ QRMainScreen }, getText('qr.qrScanner.title'))} />
      <Stack.Screen {...titledScreen({ QRGetAmountScreen }, getText('qr.qrGetAmount.title'))} />
      <Stack.Screen {...titledScreen({ QRConfirmScreen }, getText('qr.confirmQR.title'))} />
      <Stack.Screen name="CustomErrorScreen" component={CustomErrorScreen} options={noHeader} />
      <Stack.Screen name="CustomDoneScreen" component={CustomDoneScreen} options={noHeader} />
    </Stack.Navigator>
  );
}
