import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';

import { ContactNumbers } from './ContactNumbers';
import type { ContactStackParams } from './ContactStackParams';
import { ContactUs } from './ContactUs';

const Stack = createStack<ContactStackParams>();

/** Every way to the bank's people. The first page stands under the header above the shared screens. */
export default function ContactStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="ContactUs"
        component={ContactUs}
        options={{ headerShown: false }}
        initialParams={{ title: getText('help.contactUs.title') }}
      />
      <Stack.Screen
        name="ContactNumbers"
        component={ContactNumbers}
        initialParams={{ title: getText('help.phones.title') }}
      />
    </Stack.Navigator>
  );
}
