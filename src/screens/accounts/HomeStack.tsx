import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';

import { createBottomTabNavigator } from '@/navigation/bottomTabs';
import { getHomeTabs } from '@/navigation/homeTabs';
import { bringFeatures } from '@/navigation/lateFeatures';
import type { RootStackParams } from '@/navigation/RootStackParams';

import { AccountStack } from './AccountStack';
import type { HomeStackParams } from './HomeStackParams';
import { HomeTabBar } from './home/HomeTabBar';
import { HomeTabPage } from './home/HomeTabPage';

const Tab = createBottomTabNavigator<HomeStackParams>();

/** What a customer sees after the login: the accounts, and beside them the transfers and the cards. */
export default function HomeStack({ route }: { route: RouteProp<RootStackParams, 'HomeStack'> }) {
  const { Transfer, CreditCard } = getHomeTabs();
  useEffect(() => void bringFeatures(), []);
  return (
    <Tab.Navigator
      // Who was led to the cards goes back to where that was, not to the accounts beside them.
      initialRouteName={route.params?.screen}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      screenLayout={(tab) => <HomeTabPage {...tab} />}
      tabBar={(bar) => <HomeTabBar {...bar} />}
    >
      <Tab.Screen name="Account" component={AccountStack} />
      <Tab.Screen name="Transfer" component={Transfer} />
      <Tab.Screen name="CreditCard" component={CreditCard} />
    </Tab.Navigator>
  );
}
