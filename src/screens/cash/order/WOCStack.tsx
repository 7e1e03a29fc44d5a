import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { WOCAddBeneficiaryScreen } from './WOCAddBeneficiaryScreen';
import { WOCMoneyInputScreen } from './WOCMoneyInputScreen';
import type { WOCStackParams } from './WOCStackParams';

const Stack = createStack<WOCStackParams>();

/** The pages to order cash, which is then withdrawn from a machine without a card. */
export default function WOCStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ WOCMoneyInputScreen }, getText('shortcuts.cashExtraction'))} />
      <Stack.Screen {...titledScreen({ WOCAddBeneficiaryScreen }, getText('transfers.addContact'))} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
