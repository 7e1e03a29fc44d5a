import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components';

/** A placeholder while a question is loading or the answers are being saved. */
export const InvestorTestSkeleton = () => (
  <View style={styles.page} testID="InvestorTestSkeleton">
    <View style={styles.question}>
      <Skeleton width="70%" height={20} style={styles.centre} />
      {[38, 38, 38, 60, 60].map((height, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
        <Skeleton key={row} width="100%" height={height} radius={8} />
      ))}
    </View>
    <Skeleton width={140} height={16} style={styles.centre} />
    <Skeleton width="100%" height={8} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 16, paddingTop: 24 },
  question: { flex: 1, gap: 16 },
  centre: { alignSelf: 'center' },
});
