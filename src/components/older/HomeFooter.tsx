import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { TabBarDidi } from '@/components/older/TabBarDidi';
import { DEFAULT_SHADOW } from '@/constants/Constants';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { noop } from '@/utils/noop';

type Press = (() => void) | undefined;
type Props = {
  onPressAccount?: Press;
  onPressExplorer?: Press;
  onPressShortCut?: Press;
  onPressContactUs?: Press;
  onPressMore?: Press;
};

/** A tab bar with a button for the shortcuts in its middle. It marks the tab that the customer last opened. */
export function HomeFooter({
  onPressAccount = noop,
  onPressExplorer = noop,
  onPressShortCut = noop,
  onPressContactUs = noop,
  onPressMore = noop,
}: Props) {
  const [selected, setSelected] = useState('accountBtn');

  const entry = (id: string, nameDidi: PictureName, text: string, onPress: () => void, stays = false) => (
    <TabBarDidi
      id={id}
      nameDidi={nameDidi}
      text={text}
      colorDidi={id === selected ? Colors.dodgerBlue : Colors.mineShaft}
      colorText={id === selected ? Colors.dodgerBlue : Colors.newGray}
      onPressTab={() => {
        onPress();
        if (!stays) setSelected(id);
      }}
    />
  );

  function openShortcuts() {
    Analytics.track(Events.ACCION_RAYO);
    onPressShortCut();
  }

  return (
    <View style={styles.bar}>
      {entry('accountBtn', 'cuentas', getText('myProducts'), onPressAccount)}
      {entry('explorerBtn', 'search', getText('explore'), onPressExplorer)}
      <Touchable
        accessibilityLabel={getText('account.spoken.shortcuts')}
        onPress={openShortcuts}
        style={styles.middle}
      >
        <AppPicture name="thunder" size={32} tintColor={Colors.white} />
      </Touchable>
      {entry('contactUsBtn', 'contactanos', getText('moreInformation.contactUs'), onPressContactUs, true)}
      {entry('moreBtn', 'menu', getText('more'), onPressMore)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...DEFAULT_SHADOW,
    shadowOffset: { width: 0, height: -0.5 },
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 60,
    backgroundColor: Colors.white,
  },
  middle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 47,
    height: 47,
    borderRadius: 24,
    backgroundColor: Colors.dodgerBlue,
  },
});
