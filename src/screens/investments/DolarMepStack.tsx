import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { FlowStatusContextProvider } from '@/components/modals/FlowStatusContextProvider';
import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { CustomErrorScreen } from '@/navigation/error/CustomErrorScreen';
import { blueScreen } from '@/navigation/HeaderOptions';

import type { DolarMepStackParams } from './DolarMepStackParams';
import { InvestmentSelectorScreen } from './hub/InvestmentSelectorScreen';
import { CreateInvestmentsAccount } from './opening/CreateInvestmentsAccount';

const Stack = createStack<DolarMepStackParams>();

const noHeader: NativeStackNavigationOptions = { headerShown: false };

/** Everything about investments but the funds: the hub, dollars bought and sold, the investor's profile. */
export default function DolarMepStack() {
  return (
    <FlowStatusContextProvider>
      <Stack.Navigator screenOptions={blueScreen}>
        <Stack.Screen
          name="InvestmentSelectorScreen"
          component={InvestmentSelectorScreen}
          initialParams={{ title: getText('investments.myInvestments') }}
        />
        <Stack.Screen
          name="CreateInvestmentsAccount"
          component={CreateInvestmentsAccount}
          initialParams={{ title: getText('investmentAccount.header') }}
        />
        <Stack.Screen name="CustomDoneScreen" component={CustomDoneScreen} options={noHeader} />
        <Stack.Screen name="CustomErrorScreen" component={CustomErrorScreen} options={noHeader} />
        <Stack.Screen name="ConfirmScreen" initialParams={{ title: getText('confirm') }}>
          {({ route }) => <ConfirmScreen route={route} />}
        </Stack.Screen>
      </Stack.Navigator>
    </FlowStatusContextProvider>
  );
}
