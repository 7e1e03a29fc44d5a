import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentProps } from 'react';

import { Colors } from '@/theme/Colors';

import { TabComponent } from './HeaderKit';

const look = {
  lazy: true,
  tabBarStyle: { backgroundColor: Colors.newBackgroundGrey, elevation: 0, boxShadow: 'none' },
  tabBarIndicatorStyle: { height: 2, backgroundColor: Colors.dodgerBlue },
  tabBarPressColor: Colors.transparent,
} as const;

/** Screens side by side under a bar with their names, all bars alike. */
export function createTopTabs<Params extends ParamListBase>() {
  const { Navigator, ...rest } = createMaterialTopTabNavigator<Params>();
  type NavigatorProps = ComponentProps<typeof Navigator>;
  // biome-ignore lint/correctness/noComponentHookFactories: made once per navigator, while its module loads
  function TopTabs(props: NavigatorProps) {
    return <Navigator screenOptions={({ route }) => ({ ...look, ...TabComponent({ route }) })} {...props} />;
  }
  return { Navigator: TopTabs, ...rest };
}
