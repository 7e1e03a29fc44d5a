import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading, StepIndicator } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  /** Of the three, from 0. */
  step: number;
  title: string;
  loading?: boolean;
  children: ReactNode;
  /** What leads on. */
  foot: ReactNode;
  testID: string;
};

/** A step of the way to a new card: how far one has come on blue, and what is asked on the paper under it. */
export const RequestPage = ({ step, title, loading = false, children, foot, testID }: Props) => (
  <ContainerParent loading={loading} testID={testID}>
    <View style={styles.blue}>
      <StepIndicator steps={3} currentStep={step} style={styles.steps} />
    </View>
    <BorderRadiusCard style={styles.under}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Heading align="center" accessibilityRole="header" text={title} style={styles.title} />
        {children}
      </ScrollView>
      <View style={styles.foot}>{foot}</View>
    </BorderRadiusCard>
  </ContainerParent>
);

const styles = StyleSheet.create({
  blue: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16, backgroundColor: Colors.dodgerBlue },
  steps: { gap: 8 },
  /** Between the two no hairline shows. */
  under: { marginTop: -1 },
  content: { gap: 16, padding: 16 },
  /** Two lines of much the same length. */
  title: { maxWidth: 246, alignSelf: 'center', marginBottom: 8 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
