import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Pulse } from '@/components/progress/Pulse';
import { Colors } from '@/theme/Colors';

/** The placeholder of some promotions. `isAtRest` stops its animation when they aren't loading. */
export function CardPromosSkeleton({ isAtRest = false }: { isAtRest?: boolean }) {
  const width = useWindowDimensions().width / 2.5;
  const Box = isAtRest ? View : Pulse;
  return (
    <View aria-hidden style={styles.list}>
      <View style={styles.header}>
        <Box style={[styles.text, { width: 100 }]} />
        <Box style={[styles.text, { width: 80 }]} />
      </View>
      <View style={styles.row}>
        <Box style={[styles.promotion, { width }]} />
        <Box style={[styles.promotion, { width }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', gap: 12 },
  text: { height: 20, borderRadius: 8, backgroundColor: Colors.borderGrey },
  promotion: { height: 225, borderRadius: 16, backgroundColor: Colors.borderGrey },
});
