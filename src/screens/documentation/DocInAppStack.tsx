import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { CustomErrorScreen } from '@/navigation/error/CustomErrorScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import type { DocInAppStackParams } from './DocInAppStackParams';
import { DIADocFormScreen } from './form/DIADocFormScreen';
import { DIAConfirmScreen } from './send/DIAConfirmScreen';
import { DIATyCScreen } from './send/DIATyCScreen';

const Stack = createStack<DocInAppStackParams>();

/** The screens to send documents to the bank: the form, its summary and the sworn statement. */
export default function DocInAppStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen name="DIAFormScreen" component={DIADocFormScreen} />
      <Stack.Screen {...titledScreen({ DIAConfirmScreen }, getText('confirm'))} />
      <Stack.Screen {...titledScreen({ DIATyCScreen }, getText('ddjj'))} />
      <Stack.Screen name="CustomErrorScreen" component={CustomErrorScreen} options={{ headerShown: false }} />
      <Stack.Screen name="CustomDoneScreen" component={CustomDoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
