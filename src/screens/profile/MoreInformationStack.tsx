import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { NewDoneScreen } from '@/navigation/done/NewDoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { LegalStack } from './legal/LegalStack';
import type { MoreInformationStackParams } from './MoreInformationStackParams';
import { MarketplaceScreen } from './marketplace/MarketplaceScreen';
import { MoreInformationScreen } from './menu/MoreInformationScreen';
import { PersonalDataScreen } from './menu/PersonalDataScreen';
import { RegretProductScreen } from './menu/RegretProductScreen';
import { NotificationsScreen } from './notifications/NotificationsScreen';
import SecurityAndPrivacyScreen from './security/SecurityAndPrivacyScreen';

const Stack = createStack<MoreInformationStackParams>();

const noHeader = { headerShown: false };

/** The stack of the customer's own area: their data, documents, settings and messages. */
export default function MoreInformationStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ MoreInformationScreen }, getText('myAccount'))} />
      <Stack.Screen name="LegalStack" component={LegalStack} options={noHeader} />
      <Stack.Screen
        {...titledScreen({ SecurityAndPrivacyScreen }, getText('moreInformation.securityAndAccess'))}
      />
      <Stack.Screen {...titledScreen({ NotificationsScreen }, getText('moreInformation.notifications'))} />
      <Stack.Screen {...titledScreen({ RegretProductScreen }, getText('regret.title'))} />
      <Stack.Screen
        {...titledScreen({ PersonalDataScreen }, getText('moreInformation.personalData.myData'))}
      />
      <Stack.Screen
        name="MarketplaceScreen"
        component={MarketplaceScreen}
        initialParams={{ title: '', didi: 'search' }}
      />
      {/* Unused: new code calls `showNewDoneScreen`. */}
      <Stack.Screen name="NewDoneScreen" component={NewDoneScreen} options={noHeader} />
    </Stack.Navigator>
  );
}
