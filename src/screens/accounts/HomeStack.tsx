import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';

import { createBottomTabNavigator } from '@/navigation/bottomTabs';
import { bringFeatures, screenOf } from '@/navigation/lateFeatures';
import type { RootStackParams } from '@/navigation/RootStackParams';

import { AccountStack } from './AccountStack';
import type { HomeStackParams } from './HomeStackParams';
import { HomeTabBar } from './home/HomeTabBar';
import { HomeTabPage } from './home/HomeTabPage';

const Tab = createBottomTabNavigator<HomeStackParams>();

/** The tabs that customers see after the login: accounts, transfers and cards. */
export default function HomeStack({ route }: { route: RouteProp<RootStackParams, 'HomeStack'> }) {
  useEffect(() => void bringFeatures(), []);
  return (
    <Tab.Navigator
      // Customers sent straight to the cards go back to where they came from, not to the accounts tab.
      initialRouteName={route.params?.screen}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      screenLayout={(tab) => <HomeTabPage {...tab} />}
      tabBar={(bar) => <HomeTabBar {...bar} />}
    >
      <Tab.Screen name="Account" component={AccountStack} />
      {/* Only keeps a place in the tab bar for `TransferTabButton`, which opens the transfers over the home. */}
      <Tab.Screen name="Transfer" component={screenOf('TransferStack')} />
      <Tab.Screen name="CreditCard" component={screenOf('CreditCard')} />
    </Tab.Navigator>
  );
}
