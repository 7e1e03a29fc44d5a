import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { Colors } from '@/theme/Colors';

/** A titled section of a confirmation. */
export const ConfirmBox = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.box}>
    <Title accessibilityRole="header" text={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
