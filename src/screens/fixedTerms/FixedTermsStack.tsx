import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';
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
const confirmation = withHelp(FixedTermConfirmScreen);

/** The screens for fixed-term deposits: the customer's own, and a new one. */
export default function FixedTermsStack() {
  const titled = getText('fixedTerms.title');
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ FixedTermsPendingsScreen }, titled)} />
      <Stack.Screen {...titledScreen({ NewFixedTerm }, titled)} />
      <Stack.Screen {...titledScreen({ SelectFixedTermsDuration }, titled)} />
      <Stack.Screen {...titledScreen({ AnotherFixedTermDuration }, titled)} />
      <Stack.Screen {...titledScreen({ FixedTermsMoreInfoScreen }, getText('fixedTerms.moreInformation'))} />
      <Stack.Screen
        name="FixedTermConfirmScreen"
        component={confirmation}
        initialParams={{ title: titled }}
      />
      <Stack.Screen {...titledScreen({ FixedTermsUvaScreen }, getText('fixedTerms.uva.widgetTitle'))} />
      <Stack.Screen {...titledScreen({ ConfirmScreen }, titled)} />
      <Stack.Screen name="DoneScreen" component={CustomDoneScreen} options={noHeader} />
      {/* No code opens this screen any more: a new deposit ends with `showNewDoneScreen`. */}
      <Stack.Screen name="FixedTermDoneScreen" component={FixedTermDoneScreen} options={noHeader} />
    </Stack.Navigator>
  );
}
