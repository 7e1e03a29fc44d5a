import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { HeaderWithTitle } from '@/navigation/HeaderKit';
import { BackButton, blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';
import { Colors } from '@/theme/Colors';

import { ContactNumbers } from './ContactNumbers';
import type { ContactStackParams } from './ContactStackParams';
import { ContactUs } from './ContactUs';
import { IntercomChat } from './IntercomChat';

const Stack = createStack<ContactStackParams>();

const chatHeader = ({ navigation }: StackScreenArgs) => ({
  ...HeaderWithTitle(getText('help.contactUs.chat')),
  ...BackButton(navigation, Colors.mineShaft),
  headerStyle: { backgroundColor: Colors.white },
});

/** The stack with the ways to contact the bank. */
export default function ContactStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ ContactUs }, getText('help.contactUs.title'))} />
      <Stack.Screen {...titledScreen({ ContactNumbers }, getText('help.phones.title'))} />
      {/* Unused: `ContactUs` opens the service’s own messenger. */}
      <Stack.Screen name="IntercomChat" component={IntercomChat} options={chatHeader} />
    </Stack.Navigator>
  );
}
