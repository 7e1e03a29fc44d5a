import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator as createOnPhone,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The browser's tabs, which only draw the given tab bar. The library's own would also load its headers and buttons. */
function BrowserTabs({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);
  const insets = useSafeAreaInsets();
  const { colors } = useTheme();

  // Pages are mounted when they are first opened, so that they don't load their data before.
  const [opened, setOpened] = useState([state.index]);
  if (!opened.includes(state.index)) setOpened([...opened, state.index]);

  return render(
    <View style={styles.fill}>
      <View style={styles.pages}>
        {state.routes.map(({ key }, index) => {
          const isShown = index === state.index;
          return opened.includes(index) ? (
            <View
              key={key}
              aria-hidden={!isShown}
              pointerEvents={isShown ? 'box-none' : 'none'}
              style={[styles.page, { backgroundColor: colors.background }, !isShown && styles.below]}
            >
              {descriptors[key]?.render()}
            </View>
          ) : null;
        })}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets })}
    </View>,
  );
}

export const createBottomTabNavigator = createNavigatorFactory(BrowserTabs) as typeof createOnPhone;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  pages: { flex: 1, overflow: 'hidden' },
  page: { ...StyleSheet.absoluteFill, zIndex: 0 },
  below: { zIndex: -1 },
});
