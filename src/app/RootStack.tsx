import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';

import { RootHeader } from '@/navigation/HeaderKit';
import { LoginScreen } from '@/screens/session/LoginScreen';

const Tab = createMaterialTopTabNavigator();

export function RootStack() {
  return (
    <>
      <RootHeader />
      <Tab.Navigator tabBar={() => null}>
        <Tab.Screen name="LoginScreen" component={LoginScreen} />
      </Tab.Navigator>
    </>
  );
}
