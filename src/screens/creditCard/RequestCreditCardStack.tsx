import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { CreditCardTrackingScreen } from './delivery/CreditCardTrackingScreen';
import type { RequestCreditCardStackParams } from './RequestCreditCardStackParams';
import { CreditCardRequestAddress } from './request/CreditCardRequestAddress';
import { requestScreens } from './requestScreens';

const Stack = createStack<RequestCreditCardStackParams>();

/** The screens that lead from the benefits of an offered card to its request. */
export default function RequestCreditCardStack() {
  const request = getText('creditCardRequest.title');
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      {requestScreens()}
      <Stack.Screen {...titledScreen({ CreditCardRequestAddress }, request)} />
      <Stack.Screen {...titledScreen({ CreditCardTrackingScreen }, request)} />
    </Stack.Navigator>
  );
}
