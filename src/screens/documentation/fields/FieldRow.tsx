import { StyleSheet } from 'react-native';

import { ListItem2 } from '@/components';
import type { ListItem2Props } from '@/components/lists/ListItem2';
import { Colors } from '@/theme/Colors';

/** A row with a frame, for a question or a possible answer. */
export const FieldRow = ({ style, ...row }: ListItem2Props) => (
  <ListItem2 {...row} style={[styles.row, style]} />
);

const styles = StyleSheet.create({
  row: { minHeight: 56, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
});
