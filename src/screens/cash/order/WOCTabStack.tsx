import { createTopTabs } from '@/navigation/createTopTabs';

import { WOCMapsScreen } from './WOCMapsScreen';
import { WOCReceiptScreen } from './WOCReceiptScreen';

const Tab = createTopTabs();

/** Two tabs for cash without a card: a map to order it, and past orders. `GenericStack` shows the header. */
export default function WOCTabStack() {
  return (
    <Tab.Navigator>
      <Tab.Screen
        name="WOCMapsScreen"
        component={WOCMapsScreen}
        options={{ swipeEnabled: false }} // a swipe moves the map instead
      />
      <Tab.Screen name="WOCReceiptScreen" component={WOCReceiptScreen} />
    </Tab.Navigator>
  );
}
