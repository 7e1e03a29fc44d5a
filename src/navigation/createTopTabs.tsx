import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pager } from '@/components/lists/Pager';
import { Tabs } from '@/components/lists/Tabs';

import { PageBoundary } from './PageBoundary';
import { tabLabel } from './tabLabels';

type TopTabOptions = {
  /** Whether a swipe changes the tab. Turn it off for pages whose content is dragged, such as maps. */
  swipeEnabled?: boolean;
  tabTestID?: string;
};

type Props = TabRouterOptions &
  DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    TabNavigationState<ParamListBase>,
    TopTabOptions,
    Record<never, never>,
    NavigationProp<ParamListBase>
  > & {
    /** Style of each tab in the bar. */
    tabStyle?: StyleProp<ViewStyle>;
    /** Whether the bar scrolls sideways, for more tabs than fit on the screen. */
    scrollable?: boolean;
  };

function TopTabs({ tabStyle, scrollable, ...props }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    Record<never, never>
  >(TabRouter, { backBehavior: 'none', screenLayout: PageBoundary, ...props });
  const { routes, index } = state;
  const open = (page: number) => navigation.navigate(routes[page]?.name ?? '');

  // Pages are mounted when they are first opened, so that they don't load their data before.
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);

  const current = routes[index];
  const isSwiped = !current || descriptors[current.key]?.options.swipeEnabled !== false;
  return render(
    <View style={styles.fill}>
      <Tabs
        tabs={routes.map(({ key, name }) => ({
          id: key,
          label: tabLabel(name),
          testID: descriptors[key]?.options.tabTestID,
        }))}
        scrollable={scrollable}
        style={tabStyle}
        selected={current?.key}
        onSelect={(_, page) => open(page)}
      />
      <Pager page={index} onPage={open} scrollEnabled={isSwiped} style={styles.fill}>
        {routes.map(({ key }, page) => (opened.includes(page) ? descriptors[key]?.render() : null))}
      </Pager>
    </View>,
  );
}

/** Creates a navigator with a tab bar at the top. */
export const createTopTabs = createNavigatorFactory(TopTabs);

const styles = StyleSheet.create({ fill: { flex: 1 } });
