import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { ActivateCreditCardScreen } from './activation/ActivateCreditCardScreen';
import { CreditCardActivationDoneScreen } from './activation/CreditCardActivationDoneScreen';
import { CreditCardPaymentMethod } from './automaticDebit/CreditCardPaymentMethod';
import type { CreditCardStackParams } from './CreditCardStackParams';
import { ActivateDebitScreen } from './debitCard/physical/ActivateDebitScreen';
import { DebitAtmsScreen } from './debitCard/physical/DebitAtmsScreen';
import { DebitCardScreen } from './debitCard/physical/DebitCardScreen';
import { DebitTrackingScreen } from './debitCard/physical/DebitTrackingScreen';
import { DebitCardRequestScreen } from './debitCard/request/DebitCardRequestScreen';
import { VirtualDebitCardScreen } from './debitCard/virtual/VirtualDebitCardScreen';
import { CreditCardTrackingScreen } from './delivery/CreditCardTrackingScreen';
import { CardHeaderRight } from './home/CardHeaderRight';
import { CreditCardMainScreen } from './home/CreditCardMainScreen';
import { CreditCardMovements } from './movements/CreditCardMovements';
import { olderScreens } from './older/olderScreens';
import { PaymentCreditCardAmountToPayScreen } from './payment/PaymentCreditCardAmountToPayScreen';
import { PaymentCreditCardDoneScreen } from './payment/PaymentCreditCardDoneScreen';
import { PaymentCreditCardHowToPayScreen } from './payment/PaymentCreditCardHowToPayScreen';
import { PaymentCreditCardHowToPaySelectionScreen } from './payment/PaymentCreditCardHowToPaySelectionScreen';
import { PaymentCreditCardPayScreen } from './payment/PaymentCreditCardPayScreen';
import RequestCreditCardStack from './RequestCreditCardStack';
import { requestScreens } from './requestScreens';
import { ShowStatementsScreen } from './statements/ShowStatementsScreen';

const Stack = createStack<CreditCardStackParams>();

const noHeader: NativeStackNavigationOptions = { headerShown: false };

const homeHeader = ({ navigation, route }: StackScreenArgs): NativeStackNavigationOptions => ({
  ...blueScreen({ navigation, route }),
  headerRight: () => <CardHeaderRight {...route.params} />,
});

/** The stack with the screens of the credit card, and those of the debit card. */
export default function CreditCardStack() {
  const debitCard = getText('debit.debitCard');
  const payCard = getText('paymentCreditCard.payCard');
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="CreditCardMainScreen"
        component={CreditCardMainScreen}
        options={homeHeader}
        initialParams={{ title: getText('creditCardRequest.creditCard') }}
      />
      {requestScreens()}
      <Stack.Screen
        name="CreditCardStopDebit"
        component={olderScreens.CreditCardStopDebit}
        initialParams={{ title: getText('creditCardStopDebit.title') }}
      />
      <Stack.Screen {...titledScreen({ CreditCardPaymentMethod }, getText('actions.changePaymentMethod'))} />
      <Stack.Screen {...titledScreen({ PaymentCreditCardHowToPayScreen }, payCard)} />
      <Stack.Screen {...titledScreen({ PaymentCreditCardHowToPaySelectionScreen }, payCard)} />
      <Stack.Screen {...titledScreen({ PaymentCreditCardAmountToPayScreen }, payCard)} />
      <Stack.Screen {...titledScreen({ PaymentCreditCardPayScreen }, payCard)} />
      <Stack.Screen
        name="PaymentCreditCardDoneScreen"
        component={PaymentCreditCardDoneScreen}
        options={noHeader}
      />
      <Stack.Screen {...titledScreen({ CreditCardMovements }, getText('creditCardRequest.movements'))} />
      <Stack.Screen
        {...titledScreen({ ShowStatementsScreen }, getText('statements.yourStatementsAndPayments'))}
      />
      <Stack.Screen {...titledScreen({ CreditCardTrackingScreen }, getText('creditCardTracking.title'))} />
      <Stack.Screen name="RequestCreditCardStack" component={RequestCreditCardStack} options={noHeader} />
      <Stack.Screen {...titledScreen({ ActivateCreditCardScreen }, getText('credit.activateCreditCard'))} />
      <Stack.Screen
        name="CreditCardActivationDoneScreen"
        component={CreditCardActivationDoneScreen}
        options={noHeader}
      />
      <Stack.Screen
        name="PaymentCreditCardScreen"
        component={olderScreens.PaymentCreditCardScreen}
        initialParams={{ title: payCard }}
      />
      <Stack.Screen
        name="PaymentCreditCardOtherScreen"
        component={olderScreens.PaymentCreditCardOtherScreen}
        initialParams={{ title: payCard }}
      />
      <Stack.Screen
        name="PaymentCreditCardFinalScreen"
        component={olderScreens.PaymentCreditCardFinalScreen}
        initialParams={{ title: payCard }}
      />
      <Stack.Screen {...titledScreen({ VirtualDebitCardScreen }, debitCard)} />
      <Stack.Screen {...titledScreen({ DebitCardScreen }, debitCard)} />
      <Stack.Screen {...titledScreen({ DebitAtmsScreen }, getText('debit.nearATMs'))} />
      <Stack.Screen {...titledScreen({ DebitCardRequestScreen }, getText('debit.requestDebitTitle'))} />
      <Stack.Screen {...titledScreen({ ActivateDebitScreen }, getText('debit.activateDebit'))} />
      <Stack.Screen {...titledScreen({ DebitTrackingScreen }, getText('debit.visaDebit'))} />
      <Stack.Screen
        {...titledScreen({ ConfirmScreen }, getText('confirm'))}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
