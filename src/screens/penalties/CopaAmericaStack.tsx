import { createStack } from '@/navigation/createStack';

import type { CopaAmericaStackParams } from './CopaAmericaStackParams';
import { FailGoalScreen } from './FailGoalScreen';
import { GoalScreen } from './GoalScreen';
import { SuccessGoalScreen } from './SuccessGoalScreen';

const Stack = createStack<CopaAmericaStackParams>();

/** The penalty game: a single kick, as a reward for a payment, an investment or another operation. */
export default function CopaAmericaStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
      <Stack.Screen name="GoalScreen" component={GoalScreen} />
      <Stack.Screen name="SuccessGoalScreen" component={SuccessGoalScreen} />
      <Stack.Screen name="FailGoalScreen" component={FailGoalScreen} />
    </Stack.Navigator>
  );
}
