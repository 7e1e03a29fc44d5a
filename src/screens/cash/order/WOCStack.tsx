import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';

import { WOCAddBeneficiaryScreen } from './WOCAddBeneficiaryScreen';
import { WOCMoneyInputScreen } from './WOCMoneyInputScreen';
import type { WOCStackParams } from './WOCStackParams';

const Stack = createStack<WOCStackParams>();

/** An order of cash that is taken out of a machine without a card. */
export default function WOCStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="WOCMoneyInputScreen"
        component={WOCMoneyInputScreen}
        initialParams={{ title: getText('shortcuts.cashExtraction') }}
      />
      <Stack.Screen
        name="WOCAddBeneficiaryScreen"
        component={WOCAddBeneficiaryScreen}
        initialParams={{ title: getText('transfers.addContact') }}
      />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
