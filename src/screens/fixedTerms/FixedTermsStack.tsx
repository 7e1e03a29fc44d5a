import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { withHelp } from '@/navigation/withHelp';

import { NewFixedTerm } from './amount/NewFixedTerm';
import { FixedTermConfirmScreen } from './confirm/FixedTermConfirmScreen';
import { FixedTermDoneScreen } from './done/FixedTermDoneScreen';
import { AnotherFixedTermDuration } from './duration/AnotherFixedTermDuration';
import { SelectFixedTermsDuration } from './duration/SelectFixedTermsDuration';
import type { FixedTermsStackParams } from './FixedTermsStackParams';
import { FixedTermsMoreInfoScreen } from './home/FixedTermsMoreInfoScreen';
import { FixedTermsPendingsScreen } from './home/FixedTermsPendingsScreen';
import { FixedTermsUvaScreen } from './uva/FixedTermsUvaScreen';

const noHeader = { headerShown: false };

const Stack = createStack<FixedTermsStackParams>();
const confirmation = withHelp(FixedTermConfirmScreen, ({ fixedTerms }) => fixedTerms?.legalText);

/** Money put away for some days: what runs, what came back, and a new deposit. */
export default function FixedTermsStack() {
  const titled = { title: getText('fixedTerms.title') };
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="FixedTermsPendingsScreen"
        component={FixedTermsPendingsScreen}
        initialParams={titled}
      />
      <Stack.Screen name="NewFixedTerm" component={NewFixedTerm} initialParams={titled} />
      <Stack.Screen
        name="SelectFixedTermsDuration"
        component={SelectFixedTermsDuration}
        initialParams={titled}
      />
      <Stack.Screen
        name="AnotherFixedTermDuration"
        component={AnotherFixedTermDuration}
        initialParams={titled}
      />
      <Stack.Screen
        name="FixedTermsMoreInfoScreen"
        component={FixedTermsMoreInfoScreen}
        initialParams={{ title: getText('fixedTerms.moreInformation') }}
      />
      <Stack.Screen name="FixedTermConfirmScreen" component={confirmation} initialParams={titled} />
      <Stack.Screen
        name="FixedTermsUvaScreen"
        component={FixedTermsUvaScreen}
        initialParams={{ title: getText('fixedTerms.uva.widgetTitle') }}
      />
      <Stack.Screen name="ConfirmScreen" initialParams={titled}>
        {({ route }) => <ConfirmScreen route={route} />}
      </Stack.Screen>
      <Stack.Screen name="DoneScreen" component={CustomDoneScreen} options={noHeader} />
      {/* Nothing leads here: a deposit ends with `showNewDoneScreen`. */}
      <Stack.Screen name="FixedTermDoneScreen" component={FixedTermDoneScreen} options={noHeader} />
    </Stack.Navigator>
  );
}
