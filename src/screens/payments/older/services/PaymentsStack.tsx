import { PaymentModes } from '@/constants/PaymentModes';
import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { blueScreen, blueTitle } from '@/navigation/HeaderOptions';
import { searchScreen } from '@/navigation/searchScreen';
import { titledScreen } from '@/navigation/titledScreen';
import type { ServiceDebt } from '@/services/PaymentService.types';

import { AddServiceListScreen } from './catalogue/AddServiceListScreen';
import { AddServiceScreen } from './catalogue/AddServiceScreen';
import { PaymentsScreen } from './home/PaymentsScreen';
import type { PaymentsStackParams } from './PaymentsStackParams';
import { DiferentAmountScreen } from './pay/DiferentAmountScreen';
import { SelectPaymentScreen } from './pay/SelectPaymentScreen';

const Stack = createStack<PaymentsStackParams>();

const titleOf = (mode: PaymentModes) =>
  getText(mode === PaymentModes.PAY_SERVICE ? 'payments.payService.title' : 'payments.addService.title');

const serviceHeader = ({ route }: { route: { params: { service: ServiceDebt } } }) =>
  blueTitle(route.params.service.organizationDescription);

/** The pages to pay bills through the bank itself. No longer linked: new code takes `PaymentsPMCStack`. */
export default function PaymentsStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="PaymentsScreen"
        component={PaymentsScreen}
        options={(screen) => searchScreen(screen, getText('payments.payService.title'))}
      />
      <Stack.Screen
        name="AddServiceScreen"
        component={AddServiceScreen}
        options={({ route }) => blueTitle(titleOf(route.params.mode))}
      />
      <Stack.Screen
        name="AddServiceListScreen"
        component={AddServiceListScreen}
        options={(screen) => searchScreen(screen, titleOf(screen.route.params.mode))}
      />
      <Stack.Screen name="SelectPaymentScreen" component={SelectPaymentScreen} options={serviceHeader} />
      <Stack.Screen name="DiferentAmountScreen" component={DiferentAmountScreen} options={serviceHeader} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={{ headerShown: false }} />
      <Stack.Screen {...titledScreen({ ConfirmScreen }, getText('confirm'))} />
    </Stack.Navigator>
  );
}
