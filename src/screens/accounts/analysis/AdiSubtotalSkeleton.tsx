import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components';

const Box = () => (
  <View style={styles.box}>
    <Skeleton width={96} height={16} />
    <Skeleton width={56} height={12} />
  </View>
);

/** The placeholder of the subtotal, with the same height. */
export const AdiSubtotalSkeleton = () => (
  <>
    <Skeleton width={64} height={20} />
    <View style={styles.boxes}>
      <Box />
      <Box />
    </View>
  </>
);

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 16 },
  box: { flex: 1, gap: 4, paddingVertical: 2 },
});
