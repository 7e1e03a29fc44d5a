import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import type { AdiStackParams } from './AdiStackParams';
import { AdiMainScreen } from './analysis/AdiMainScreen';
import { AdiHelpAverageBalanceScreen } from './averageBalance/AdiHelpAverageBalanceScreen';

const Stack = createStack<AdiStackParams>();

/** The screens about the customer's income and expenses, month by month. */
export default function AdiStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ AdiMainScreen }, getText('adi.title'))} />
      <Stack.Screen {...titledScreen({ AdiHelpAverageBalanceScreen }, getText('averageBalance.title'))} />
    </Stack.Navigator>
  );
}
