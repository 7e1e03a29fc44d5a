import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The progress of a purchase, as two bars. */
export const TenureSteps = ({ step }: { step: 1 | 2 }) => (
  <View aria-hidden style={styles.steps}>
    <View style={[styles.bar, styles.done]} />
    <View style={[styles.bar, step === 2 && styles.done]} />
  </View>
);

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4 },
  bar: { width: 32, height: 4, borderRadius: 2, backgroundColor: Colors.grayDisabled },
  done: { backgroundColor: Colors.brandBlue },
});
