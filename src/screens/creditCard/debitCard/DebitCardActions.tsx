import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

/** A frame around a group of rows on a debit card's page. */
export const DebitCardActions = ({ children }: { children: ReactNode }) => (
  <View style={styles.list}>{children}</View>
);

const styles = StyleSheet.create({
  list: { ...frame, backgroundColor: Colors.white },
});
