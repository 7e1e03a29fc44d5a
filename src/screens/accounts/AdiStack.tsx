import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';

import type { AdiStackParams } from './AdiStackParams';
import { AdiMainScreen } from './analysis/AdiMainScreen';
import { AdiHelpAverageBalanceScreen } from './averageBalance/AdiHelpAverageBalanceScreen';

const Stack = createStack<AdiStackParams>();

/** What the customer earned and spent, month by month. */
export default function AdiStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="AdiMainScreen"
        component={AdiMainScreen}
        initialParams={{ title: getText('adi.title') }}
      />
      <Stack.Screen
        name="AdiHelpAverageBalanceScreen"
        component={AdiHelpAverageBalanceScreen}
        initialParams={{ title: getText('averageBalance.title') }}
      />
    </Stack.Navigator>
  );
}
