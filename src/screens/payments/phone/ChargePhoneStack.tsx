import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { blueScreen, blueTitle } from '@/navigation/HeaderOptions';
import { searchScreen } from '@/navigation/searchScreen';
import { titledScreen } from '@/navigation/titledScreen';

import type { ChargePhoneStackParams } from './ChargePhoneStackParams';
import { ChargePhoneMainScreen } from './home/ChargePhoneMainScreen';
import { AddPhoneScreen } from './number/AddPhoneScreen';
import { DeleteContactButton } from './number/DeleteContactButton';
import { EditContact } from './number/EditContact';

const Stack = createStack<ChargePhoneStackParams>();

/** The pages to top up mobile phones: saved numbers, those of the phone's contacts, and any other. */
export default function ChargePhoneStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="ChargePhoneMainScreen"
        component={ChargePhoneMainScreen}
        options={(screen) => searchScreen(screen, getText('chargePhone.headerTitle'))}
      />
      <Stack.Screen
        name="AddPhoneScreen"
        component={AddPhoneScreen}
        options={({ route }) => {
          const isCharge = route.params.purpose === 'charge';
          return blueTitle(getText(isCharge ? 'chargePhone.headerTitle' : 'chargePhone.addNewPhone'));
        }}
      />
      <Stack.Screen
        name="EditContact"
        component={EditContact}
        options={({ navigation, route }) => ({
          ...blueScreen({ navigation, route }),
          headerRight: () => <DeleteContactButton contact={route.params.contact} />,
        })}
      />
      <Stack.Screen {...titledScreen({ ConfirmScreen }, getText('confirm'))} />
      <Stack.Screen name="CustomDoneScreen" component={CustomDoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
