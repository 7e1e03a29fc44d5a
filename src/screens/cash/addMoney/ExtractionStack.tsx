import { getText } from '@/i18n/getText';
import { createTopTabs } from '@/navigation/createTopTabs';

import { AtmsMap } from './AtmsMap';
import { CopyAccountData } from './CopyAccountData';

const Tab = createTopTabs();

/** The two ways to put money into the account. Its header is the one above the shared screens. */
export default function ExtractionStack() {
  const titled = { title: getText('actions.depositOrExtract') };
  return (
    <Tab.Navigator>
      <Tab.Screen name="CopyAccountData" component={CopyAccountData} initialParams={titled} />
      <Tab.Screen
        name="AtmsMap"
        component={AtmsMap}
        initialParams={titled}
        options={{ swipeEnabled: false }} // a finger moves the map
      />
    </Tab.Navigator>
  );
}
