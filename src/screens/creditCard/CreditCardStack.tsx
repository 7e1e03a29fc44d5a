import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { RightHelp } from '@/components';
import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { Colors } from '@/theme/Colors';

import type { CreditCardStackParams } from './CreditCardStackParams';
import { CreditCardTrackingScreen } from './delivery/CreditCardTrackingScreen';
import { CreditCardMainScreen } from './home/CreditCardMainScreen';
import { CreditCardMovements } from './movements/CreditCardMovements';

const Stack = createStack<CreditCardStackParams>();

const homeHeader = ({ navigation, route }: StackScreenArgs): NativeStackNavigationOptions => {
  const { fieldName } = (route.params ?? {}) as Exclude<
    CreditCardStackParams['CreditCardMainScreen'],
    undefined
  >;
  return {
    ...blueScreen({ navigation, route }),
    headerRight: () => (fieldName ? <RightHelp color={Colors.white} fieldName={fieldName} /> : null),
  };
};

/** Everything about the credit card, and the debit card's screens that open beside it. */
export default function CreditCardStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="CreditCardMainScreen"
        component={CreditCardMainScreen}
        options={homeHeader}
        initialParams={{ title: getText('creditCardRequest.creditCard') }}
      />
      <Stack.Screen
        name="CreditCardMovements"
        component={CreditCardMovements}
        initialParams={{ title: getText('creditCardRequest.movements') }}
      />
      <Stack.Screen
        name="CreditCardTrackingScreen"
        component={CreditCardTrackingScreen}
        initialParams={{ title: getText('creditCardTracking.title') }}
      />
    </Stack.Navigator>
  );
}
