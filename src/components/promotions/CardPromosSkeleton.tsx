import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Skeleton } from '@/components/progress/Skeleton';

/** The place of some promotions that are on their way. */
export function CardPromosSkeleton() {
  const width = useWindowDimensions().width / 2.5;
  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Skeleton width={100} height={24} radius={8} />
        <Skeleton width={80} height={24} radius={8} />
      </View>
      <View style={styles.row}>
        <Skeleton width={width} height={225} radius={16} />
        <Skeleton width={width} height={225} radius={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', gap: 12 },
});
