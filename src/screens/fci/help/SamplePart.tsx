import { StyleSheet, View } from 'react-native';

import { ProgressBar, TextView, Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { Sample } from './Sample';

export const SamplePart = () => (
  <Sample>
    <View style={styles.part}>
      <TextView bold align="center" size={FontSizes.fontTitle} color={Colors.greenGoal2} text="$ 150.000" />
      <View style={styles.line}>
        <ProgressBar label="100%" value={1} max={1} color={Colors.dodgerBlue} style={styles.bar} />
        <View style={styles.dot} />
        <Title color={Colors.brandBlue} text="100%" style={styles.percent} />
      </View>
    </View>
  </Sample>
);

const styles = StyleSheet.create({
  part: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.newBackgroundGrey },
  line: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1 },
  dot: { width: 12, height: 12, marginLeft: -6, borderRadius: 6, backgroundColor: Colors.dodgerBlue },
  percent: { marginLeft: 12 },
});
