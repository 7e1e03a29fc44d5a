import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { getHomeTabs } from '@/navigation/homeTabs';

import { AccountStack } from './AccountStack';
import type { HomeStackParams } from './HomeStackParams';
import { HomeTabBar } from './home/HomeTabBar';

const Tab = createBottomTabNavigator<HomeStackParams>();

/** What a customer sees after the login: the accounts, and beside them the transfers and the cards. */
export default function HomeStack() {
  const { Transfer, CreditCard } = getHomeTabs();
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(bar) => <HomeTabBar {...bar} />}>
      <Tab.Screen name="Account" component={AccountStack} />
      {Transfer ? <Tab.Screen name="Transfer" component={Transfer} /> : null}
      {CreditCard ? <Tab.Screen name="CreditCard" component={CreditCard} /> : null}
    </Tab.Navigator>
  );
}
