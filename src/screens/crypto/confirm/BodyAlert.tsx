import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Explains why the amount is only an estimate. */
export const BodyAlert = () => (
  <View style={styles.box}>
    <TextView
      bold
      size={FontSizes.fifteen}
      color={Colors.mineShaft}
      text={getText('crypto.confirmation.whyEstimated')}
    />
    <TextView
      size={FontSizes.fontBigMin}
      color={Colors.mineShaft}
      text={getText('crypto.confirmation.estimated')}
    />
  </View>
);

const styles = StyleSheet.create({ box: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 } });
