import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The picture and text that introduce the wallet. */
export function HeaderTycModoComponent() {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.head}>
      <View style={styles.picture}>
        <AppPicture name="meme_quistor_qrs" width={width - 60} height={180} />
      </View>
      <TextView
        semiBold
        align="center"
        accessibilityRole="header"
        size={FontSizes.fontTitle}
        color={Colors.mineShaft}
        text={getText('modo.titleTyc')}
      />
      <TextView align="center" color={Colors.mineShaft} text={getText('modo.subtitleTyc')} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12 },
  picture: { borderRadius: 8, overflow: 'hidden' },
});
