import { createTopTabs } from '@/navigation/createTopTabs';

import { AtmsMap } from './AtmsMap';
import { CopyAccountData } from './CopyAccountData';

const Tab = createTopTabs();

/** The two ways to put money into the account. Its header is the one above the shared screens. */
export default function ExtractionStack() {
  return (
    <Tab.Navigator>
      <Tab.Screen name="CopyAccountData" component={CopyAccountData} />
      <Tab.Screen
        name="AtmsMap"
        component={AtmsMap}
        options={{ swipeEnabled: false }} // a finger moves the map
      />
    </Tab.Navigator>
  );
}
