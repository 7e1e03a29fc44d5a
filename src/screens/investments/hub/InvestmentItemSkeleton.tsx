import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components';

/** A placeholder for the products, until the bank has said which ones the customer may use. */
export const InvestmentItemSkeleton = ({ rows }: { rows: number }) => (
  <View testID="InvestmentItemSkeleton">
    {Array.from({ length: rows }, (_, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <Skeleton key={row} width="100%" height={65} radius={8} style={styles.row} />
    ))}
  </View>
);

/** With its margin a row is as high as the item that takes its place. */
const styles = StyleSheet.create({ row: { marginBottom: 15 } });
