import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components';
import { Colors } from '@/theme/Colors';

import { well } from './well';

export const FixedTermsListSkeleton = () => (
  <View style={styles.list}>
    <Skeleton width="100%" height={108} radius={8} />
    <Skeleton width="100%" height={108} radius={8} />
  </View>
);

export const FixedTermsPendingsSkeleton = () => (
  <View style={styles.page}>
    <View style={styles.head}>
      {[124, 114, 50].map((height) => (
        <Skeleton key={height} width="100%" height={height} radius={8} color={well} />
      ))}
    </View>
    <View style={styles.tabs}>
      <Skeleton width="40%" height={20} />
      <Skeleton width="40%" height={20} />
    </View>
    <FixedTermsListSkeleton />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.newBackgroundGrey },
  head: { gap: 12, padding: 16, backgroundColor: Colors.dodgerBlue },
  tabs: { flexDirection: 'row', justifyContent: 'space-around', padding: 16, paddingBottom: 0 },
  list: { gap: 8, padding: 16 },
});
