import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { ExitScreen } from '@/navigation/ExitScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { ForgotPasswordStep1Screen } from './ForgotPasswordStep1Screen';
import ForgotPasswordStep2Screen from './ForgotPasswordStep2Screen';
import { ForgotSelectorScreen } from './ForgotSelectorScreen';
import { ForgotUserScreen } from './ForgotUserScreen';
import type { LoginStackParams } from './LoginStackParams';
import { NotMyPhoneScreen } from './NotMyPhoneScreen';

const Stack = createStack<LoginStackParams>();

/** The screens for customers who forgot their user name or password. */
export default function LoginStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        {...titledScreen({ ForgotSelectorScreen }, getText('forgot.selectorScreen.screenTitle'))}
      />
      <Stack.Screen {...titledScreen({ ForgotPasswordStep1Screen }, getText('forgot.passTitle'))} />
      <Stack.Screen {...titledScreen({ ForgotUserScreen }, getText('forgot.userTitle'))} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={{ headerShown: false }} />
      <Stack.Screen {...titledScreen({ NotMyPhoneScreen }, getText('forgot.security'))} />
      {/* No code opens these two: the link in the e-mail opens the same page in the root stack. */}
      <Stack.Screen {...titledScreen({ ForgotPasswordStep2Screen }, getText('forgot.resetPassTitle'))} />
      <Stack.Screen name="LoginExitScreen">{(screen) => <ExitScreen {...screen} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
