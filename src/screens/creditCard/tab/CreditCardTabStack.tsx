import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { CardsMainScreen } from './CardsMainScreen';
import type { CreditCardTabStackParams } from './CreditCardTabStackParams';

const Stack = createStack<CreditCardTabStackParams>();

/** The stack of the home's cards tab. */
export default function CreditCardTabStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ CardsMainScreen }, getText('myCard'))} />
    </Stack.Navigator>
  );
}
