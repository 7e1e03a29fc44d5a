import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen, blueTitle } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { InputPaymentAmountScreen } from './bill/InputPaymentAmountScreen';
import { InputServiceIdentificationScreen } from './bill/InputServiceIdentificationScreen';
import { PaymentTypeSelectionScreen } from './bill/PaymentTypeSelectionScreen';
import { AddServiceDoneScreen } from './confirm/AddServiceDoneScreen';
import { ConfirmPaymentPMCScreen } from './confirm/ConfirmPaymentPMCScreen';
import { PaymentsDoneScreen } from './confirm/PaymentsDoneScreen';
import { PaymentsHomeScreen } from './home/PaymentsHomeScreen';
import type { PaymentsPMCStackParams } from './PaymentsPMCStackParams';
import { SearchServiceScreen } from './search/SearchServiceScreen';

const Stack = createStack<PaymentsPMCStackParams>();

const noHeader: NativeStackNavigationOptions = { headerShown: false };

/** The pages to pay bills through the payment network. */
export default function PaymentsPMCStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="PaymentsHomeScreen"
        component={PaymentsHomeScreen}
        options={blueTitle(getText('payments.pmc.title'))}
      />
      <Stack.Screen
        {...titledScreen({ SearchServiceScreen }, getText('payments.pmc.screenSearchServiceTitle'))}
      />
      <Stack.Screen
        {...titledScreen({ InputServiceIdentificationScreen }, getText('payments.pmc.payServiceTitle'))}
      />
      <Stack.Screen name="PaymentsDoneScreen" component={PaymentsDoneScreen} options={noHeader} />
      <Stack.Screen name="AddServiceDoneScreen" component={AddServiceDoneScreen} options={noHeader} />
      <Stack.Screen {...titledScreen({ PaymentTypeSelectionScreen }, getText('payments.pmc.pay'))} />
      <Stack.Screen
        name="InputPaymentAmountScreen"
        component={InputPaymentAmountScreen}
        options={({ route }) => blueTitle(route.params.organization.name)}
      />
      <Stack.Screen
        name="ConfirmPaymentScreen"
        component={ConfirmPaymentPMCScreen}
        initialParams={{ title: getText('payments.pmc.pay') }}
      />
    </Stack.Navigator>
  );
}
