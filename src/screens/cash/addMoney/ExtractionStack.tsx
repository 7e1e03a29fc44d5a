import { createTopTabs } from '@/navigation/createTopTabs';

import { AtmsMap } from './AtmsMap';
import { CopyAccountData } from './CopyAccountData';

const Tab = createTopTabs();

/** Two tabs with the ways to add money: by transfer, or in cash at a machine. `GenericStack` shows the header. */
export default function ExtractionStack() {
  return (
    <Tab.Navigator>
      <Tab.Screen name="CopyAccountData" component={CopyAccountData} />
      <Tab.Screen
        name="AtmsMap"
        component={AtmsMap}
        options={{ swipeEnabled: false }} // a swipe moves the map instead
      />
    </Tab.Navigator>
  );
}
