import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';

import { BenefitsCreditCardScreen } from './benefits/BenefitsCreditCardScreen';
import { CreditCardTrackingScreen } from './delivery/CreditCardTrackingScreen';
import { PromoDetail } from './promotions/PromoDetail';
import { PromosScreen } from './promotions/PromosScreen';
import type { RequestCreditCardStackParams } from './RequestCreditCardStackParams';
import { CardCreditInformationScreen } from './request/CardCreditInformationScreen';
import { CardDoneScreen } from './request/CardDoneScreen';
import { CreditCardRequestAddress } from './request/CreditCardRequestAddress';
import { CreditCardRequestStep1 } from './request/CreditCardRequestStep1';
import { CreditCardRequestStep2 } from './request/CreditCardRequestStep2';
import { CreditCardRequestStep3 } from './request/CreditCardRequestStep3';

const Stack = createStack<RequestCreditCardStackParams>();

/** From what an offered card gives to its request. */
export default function RequestCreditCardStack() {
  const request = { title: getText('creditCardRequest.title') };
  const promos = { title: getText('promos') };
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="BenefitsCreditCardScreen"
        component={BenefitsCreditCardScreen}
        initialParams={request}
      />
      <Stack.Screen
        name="CreditCardRequestStep1"
        component={CreditCardRequestStep1}
        initialParams={request}
      />
      <Stack.Screen
        name="CreditCardRequestStep2"
        component={CreditCardRequestStep2}
        initialParams={request}
      />
      <Stack.Screen
        name="CreditCardRequestStep3"
        component={CreditCardRequestStep3}
        initialParams={request}
      />
      <Stack.Screen
        name="CreditCardRequestAddress"
        component={CreditCardRequestAddress}
        initialParams={request}
      />
      <Stack.Screen
        name="CreditCardTrackingScreen"
        component={CreditCardTrackingScreen}
        initialParams={request}
      />
      <Stack.Screen
        name="CardCreditInformationScreen"
        component={CardCreditInformationScreen}
        initialParams={{ title: getText('creditCardInformationScreen.title') }}
      />
      <Stack.Screen name="CardDoneScreen" component={CardDoneScreen} options={{ headerShown: false }} />
      <Stack.Screen name="PromosScreen" component={PromosScreen} initialParams={promos} />
      <Stack.Screen name="PromoDetail" component={PromoDetail} initialParams={promos} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
