import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** A frame around a group of rows on a debit card's page. */
export const DebitCardActions = ({ children }: { children: ReactNode }) => (
  <View style={styles.list}>{children}</View>
);

const styles = StyleSheet.create({
  list: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
