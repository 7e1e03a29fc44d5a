import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture } from '@/components';
import { Pressable } from '@/components/buttons/Pressable';
import { Events } from '@/constants/Events';
import { getText, type TextKey } from '@/i18n/getText';
import { useTabBarPlace } from '@/navigation/useTabBarPlace';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

import type { HomeStackParams } from '../HomeStackParams';
import { TransferTabButton } from './TransferTabButton';

type TabName = Exclude<keyof HomeStackParams, 'Transfer'>;

type Look = { picture: PictureName; name: TextKey; testID: string };

const tabs: Record<TabName, Look> = {
  Account: { picture: 'cuentas', name: 'myProducts', testID: 'AccountStack.TabButton' },
  CreditCard: { picture: 'tc', name: 'myCard', testID: 'CreditCardTabStack.TabButton' },
};

/** The tab bar that floats over accounts and cards. Deeper screens have a back button instead. */
export function HomeTabBar({ state, navigation }: BottomTabBarProps) {
  const { width } = useWindowDimensions();
  const { height, bottom } = useTabBarPlace();
  const shown = state.routes[state.index];
  if (shown?.state?.index) return null;

  function open(tab: TabName, key: string) {
    if (tab === 'CreditCard') Analytics.track(Events.ACCION_TARJETAS);
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented) navigation.navigate(tab);
  }

  const place = { height, bottom, width: Math.min(width * 0.2, 96) * state.routes.length };
  return (
    <View role="tablist" style={[styles.bar, place]}>
      {state.routes.map(({ key, name }) => {
        // Not a tab of its own, which would still show the end of the last transfer.
        if (name === 'Transfer') return <TransferTabButton key={key} />;
        const tab = name as TabName;
        return (
          <HomeTab key={key} selected={key === shown?.key} onPress={() => open(tab, key)} {...tabs[tab]} />
        );
      })}
    </View>
  );
}

type HomeTabProps = Look & { selected: boolean; onPress: () => void };

const HomeTab = ({ name, picture, selected, onPress, testID }: HomeTabProps) => (
  <Pressable
    role="tab"
    aria-selected={selected}
    aria-label={getText(name)}
    onPress={onPress}
    testID={testID}
    style={styles.tab}
  >
    <AppPicture name={picture} size={32} tintColor={selected ? Colors.dodgerBlue : Colors.black} />
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: 32,
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
    shadowColor: Colors.mineShaft,
    shadowOpacity: 0.18,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 16,
    elevation: 8,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
