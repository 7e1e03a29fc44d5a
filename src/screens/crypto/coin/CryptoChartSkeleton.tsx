import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** A placeholder while the prices of the chart are loading. */
export const CryptoChartSkeleton = () => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={getText('spoken.loading')}
    style={styles.area}
  >
    <Skeleton width="100%" height={184} radius={8} />
    <View style={styles.middle}>
      <ActivityIndicator size="large" color={Colors.dodgerBlue} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { height: 200 },
  middle: { ...StyleSheet.absoluteFill, bottom: 16, alignItems: 'center', justifyContent: 'center' },
});
