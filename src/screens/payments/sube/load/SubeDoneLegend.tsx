import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { SUBE_PAGE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  /** Opens the map of the machines that write the load onto the card. */
  onPressFirst: () => void;
  /** Opens the web page of an app that can also write the load onto the card. */
  onPress2: () => void;
  /** Opens the website of the card's issuer. */
  onPress3: () => void;
};

const small = { size: FontSizes.fontMin, color: Colors.white };
const link = { ...small, accessibilityRole: 'link', style: { textDecorationLine: 'underline' } } as const;

/** A text that explains how a paid load gets onto the card. */
export const SubeDoneLegend = ({ onPressFirst, onPress2, onPress3 }: Props) => (
  <View style={styles.legend}>
    <TextView medium align="center" {...small}>
      {getText('sube.subeChargingText2')}
      <TextView {...link} text={getText('sube.subeChargingText3')} onPress={onPressFirst} />
      {getText('sube.subeChargingText4')}
      <TextView {...link} text={getText('sube.subeChargingText5')} onPress={onPress2} />
    </TextView>
    <TextView medium align="center" {...small}>
      {getText('sube.linkSubeText')}
      <TextView {...link} text={SUBE_PAGE} onPress={onPress3} />
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  legend: { alignSelf: 'stretch', gap: 16 }, // with large letters, the address needs more than one line
});
