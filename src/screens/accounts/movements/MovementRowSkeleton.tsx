import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components';

/** The placeholder of a movement that is loading. */
export const MovementRowSkeleton = () => (
  <View style={styles.row}>
    <Skeleton width={36} height={36} radius={8} />
    <Skeleton width={136} height={24} />
    <Skeleton width={69} height={24} style={styles.amount} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  amount: { marginLeft: 'auto' },
});
