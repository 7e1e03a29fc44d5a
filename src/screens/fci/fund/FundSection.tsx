import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';

/** A group of facts below its title. */
export const FundSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Title accessibilityRole="header" text={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 8 } });
