import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

/** A titled section of a confirmation. */
export const ConfirmBox = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.box}>
    <Title accessibilityRole="header" text={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { ...frame, gap: 8, padding: 16, backgroundColor: Colors.white },
});
