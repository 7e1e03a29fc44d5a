import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import type { FciStackParams } from './FciStackParams';
import { FciFundDetailScreen } from './fund/FciFundDetailScreen';
import { FciFundScreen } from './fund/FciFundScreen';
import { FaqsFciScreen } from './help/FaqsFciScreen';
import { HowToInvestFciScreen } from './help/HowToInvestFciScreen';
import { FciMovementsScreen } from './history/FciMovementsScreen';
import { FciReceiptsScreen } from './history/FciReceiptsScreen';
import { FciResumeScreen } from './history/FciResumeScreen';
import { FciMyFundScreen } from './holding/FciMyFundScreen';
import { FciMainScreen } from './home/FciMainScreen';
import { FciMenu } from './home/FciMenu';
import { FciFundListScreen } from './list/FciFundListScreen';
import { FciEnterAmountInvestScreen } from './order/FciEnterAmountInvestScreen';
import { FciEnterAmountWithdrawScreen } from './order/FciEnterAmountWithdrawScreen';
import { FciOverallPerformanceScreen } from './performance/FciOverallPerformanceScreen';

const noHeader = { headerShown: false };

const Stack = createStack<FciStackParams>();

/** The investment funds: what the customer has in them, the funds on offer, and the orders. */
export default function FciStack() {
  const order = getText('fci.titles');
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="FciMainScreen"
        component={FciMainScreen}
        options={(screen) => ({ ...blueScreen(screen), headerRight: () => <FciMenu /> })}
        initialParams={{ title: getText('fci.title') }}
      />
      {/* No page leads here: the first page shows the same list. */}
      <Stack.Screen {...titledScreen({ FciFundListScreen }, getText('fci.searchInvestedFund'))} />
      <Stack.Screen name="FciMyFundScreen" component={FciMyFundScreen} />
      <Stack.Screen {...titledScreen({ FciOverallPerformanceScreen }, getText('fci.yields'))} />
      <Stack.Screen name="FciFundScreen" component={FciFundScreen} />
      <Stack.Screen name="FciFundDetailScreen" component={FciFundDetailScreen} />
      <Stack.Screen {...titledScreen({ FciMovementsScreen }, getText('fci.history'))} />
      <Stack.Screen {...titledScreen({ FciEnterAmountInvestScreen }, order)} />
      <Stack.Screen {...titledScreen({ FciEnterAmountWithdrawScreen }, order)} />
      <Stack.Screen {...titledScreen({ ConfirmScreen }, getText('confirmTitle'))} />
      <Stack.Screen name="FaqsFciScreen" component={FaqsFciScreen} options={noHeader} />
      <Stack.Screen name="HowToInvestFciScreen" component={HowToInvestFciScreen} options={noHeader} />
      <Stack.Screen {...titledScreen({ FciResumeScreen }, getText('fci.resume'))} />
      <Stack.Screen {...titledScreen({ FciReceiptsScreen }, getText('fci.receipts'))} />
    </Stack.Navigator>
  );
}
