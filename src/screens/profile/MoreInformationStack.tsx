import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { NewDoneScreen } from '@/navigation/done/NewDoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import type { MoreInformationStackParams } from './MoreInformationStackParams';
import { MarketplaceScreen } from './marketplace/MarketplaceScreen';
import { MoreInformationScreen } from './menu/MoreInformationScreen';
import { NotificationsScreen } from './notifications/NotificationsScreen';

const Stack = createStack<MoreInformationStackParams>();

/** What belongs to the customer and not to one product: their data, papers, settings and messages. */
export default function MoreInformationStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="MoreInformationScreen"
        component={MoreInformationScreen}
        initialParams={{ title: getText('myAccount') }}
      />
      <Stack.Screen name="NewDoneScreen" component={NewDoneScreen} options={{ headerShown: false }} />
      <Stack.Screen
        name="NotificationsScreen"
        component={NotificationsScreen}
        initialParams={{ title: getText('moreInformation.notifications') }}
      />
      <Stack.Screen
        name="MarketplaceScreen"
        component={MarketplaceScreen}
        initialParams={{ title: '', didi: 'search' }}
      />
    </Stack.Navigator>
  );
}
