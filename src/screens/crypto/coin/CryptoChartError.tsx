import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The text shown in place of a chart that has no prices. */
export const CryptoChartError = () => (
  <View style={styles.box}>
    <BodyText align="center" text={getText('crypto.coin.chartError')} />
    <BodyText align="center" text={getText('crypto.coin.tryLater')} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 200,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.newBackgroundGrey,
  },
});
