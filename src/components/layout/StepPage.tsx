import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Heading } from '@/components/texts/Heading';

type Props = {
  title?: string;
  children: ReactNode /** What leads on, usually a button. */;
  foot?: ReactNode;
};

/** A step of a request: its title, its questions, and below them the button that leads on. */
export const StepPage = ({ title, children, foot }: Props) => (
  <View style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {title ? <Heading align="center" accessibilityRole="header" text={title} /> : null}
      {children}
    </ScrollView>
    {foot ? <View style={styles.foot}>{foot}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 16, paddingTop: 8 },
  foot: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
