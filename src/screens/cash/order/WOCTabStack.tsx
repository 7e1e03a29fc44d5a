import { createTopTabs } from '@/navigation/createTopTabs';

import { WOCMapsScreen } from './WOCMapsScreen';
import { WOCReceiptScreen } from './WOCReceiptScreen';

const Tab = createTopTabs();

/** The home of cash without a card. Its header is the one above the shared screens. */
export default function WOCTabStack() {
  return (
    <Tab.Navigator>
      <Tab.Screen
        name="WOCMapsScreen"
        component={WOCMapsScreen}
        options={{ swipeEnabled: false }} // a finger moves the map
      />
      <Tab.Screen name="WOCReceiptScreen" component={WOCReceiptScreen} />
    </Tab.Navigator>
  );
}
