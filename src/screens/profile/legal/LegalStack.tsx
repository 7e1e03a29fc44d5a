import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import type { MoreInformationScreenProps } from '../MoreInformationStackParams';
import { DepositGuarantee } from './DepositGuarantee';
import { LegalPDFViewerScreen } from './LegalPDFViewerScreen';
import { LegalScreen } from './LegalScreen';
import type { LegalStackParams } from './LegalStackParams';

const Stack = createStack<LegalStackParams>();

/** The stack with the documents that the customer has accepted, and with general rules. */
export const LegalStack = ({ route }: MoreInformationScreenProps<'LegalStack'>) => (
  <Stack.Navigator screenOptions={blueScreen}>
    <Stack.Screen
      name="LegalScreen"
      component={LegalScreen}
      initialParams={{ ...route.params, title: getText('moreInformation.legals.title') }}
    />
    <Stack.Screen name="LegalPDFViewerScreen" component={LegalPDFViewerScreen} />
    <Stack.Screen
      {...titledScreen({ DepositGuarantee }, getText('moreInformation.legals.depositGuarantee.title'))}
    />
  </Stack.Navigator>
);
