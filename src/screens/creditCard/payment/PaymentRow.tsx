import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = { title: string; note?: string | undefined; isLast: boolean; children: ReactNode };

/** A row of a payment's details: the name on the left, the value on the right. */
export const PaymentRow = ({ title, note, isLast, children }: Props) => (
  <View accessible style={[styles.row, !isLast && styles.line]}>
    <View style={styles.words}>
      <BodyText color={Colors.newGray} text={title} />
      {note ? <SecondLine text={note} /> : null}
    </View>
    <View style={styles.value}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    minHeight: 40,
    paddingVertical: 8,
  },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  words: { flexShrink: 1 },
  /** Stays on the right even if it wraps onto its own line. */
  value: { flexShrink: 1, marginLeft: 'auto' },
});
