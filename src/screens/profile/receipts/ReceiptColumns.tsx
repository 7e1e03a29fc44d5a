import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  left: ReactNode;
  centre: ReactNode;
  right: ReactNode;
  didi?: ReactNode;
  hasLongTitles?: boolean | undefined;
};

/** A row with three columns and an icon. The titles and the rows below use it, so that they align. */
export const ReceiptColumns = ({ left, centre, right, didi, hasLongTitles = false }: Props) => (
  <View style={styles.row}>
    <View style={{ width: hasLongTitles ? 80 : 64 }}>{left}</View>
    <View style={styles.centre}>{centre}</View>
    <View style={styles.right}>{right}</View>
    <View style={styles.didi}>{didi}</View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  centre: { flex: 1 },
  right: { width: 108 },
  didi: { width: 30 },
});
