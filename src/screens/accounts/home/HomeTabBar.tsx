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

type TabName = keyof HomeStackParams;

const tabs: Record<TabName, { testID: string; picture?: PictureName; name?: TextKey }> = {
  Account: { picture: 'cuentas', name: 'myProducts', testID: 'AccountStack.TabButton' },
  Transfer: { testID: 'TransfersNavigators.TabButton' },
  CreditCard: { picture: 'tc', name: 'myCard', testID: 'CreditCardTabStack.TabButton' },
};

function track(tab: TabName): void {
  if (tab === 'Transfer') Analytics.track(Events.HOME_MAIN_BUTTONS.CLICK_BOTONERA_TRANSFERIR);
  if (tab === 'CreditCard') Analytics.track(Events.ACCION_TARJETAS);
}

/** The tab bar that floats over accounts and cards. Transfers and deeper screens have a back button instead. */
export function HomeTabBar({ state, navigation }: BottomTabBarProps) {
  const { width } = useWindowDimensions();
  const { height, bottom } = useTabBarPlace();
  const shown = state.routes[state.index];
  if (shown?.name === 'Transfer' || shown?.state?.index) return null;

  function open(tab: TabName, key: string) {
    track(tab);
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented) navigation.navigate(tab);
  }

  const place = { height, bottom, width: Math.min(width * 0.2, 96) * state.routes.length };
  return (
    <View role="tablist" style={[styles.bar, place]}>
      {state.routes.map(({ key, name }) => {
        const tab = name as TabName;
        return (
          <HomeTab key={key} selected={key === shown?.key} onPress={() => open(tab, key)} {...tabs[tab]} />
        );
      })}
    </View>
  );
}

type HomeTabProps = {
  name?: TextKey;
  /** `undefined` for the round button that opens the transfers. */
  picture?: PictureName;
  selected: boolean;
  onPress: () => void;
  testID: string;
};

/** Props that hide the area around the round button from keyboards and screen readers, which use the button itself. */
const noStop = { 'aria-hidden': true, accessible: false, tabIndex: -1 } as const;

function HomeTab({ name, picture, selected, onPress, testID }: HomeTabProps) {
  const stop = name
    ? ({ role: 'tab', 'aria-selected': selected, 'aria-label': getText(name) } as const)
    : noStop;
  return (
    <View style={styles.tab}>
      <Pressable {...stop} onPress={onPress} testID={testID} style={styles.area}>
        {picture ? (
          <AppPicture name={picture} size={32} tintColor={selected ? Colors.dodgerBlue : Colors.black} />
        ) : null}
      </Pressable>
      {picture ? null : <TransferTabButton />}
    </View>
  );
}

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
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
