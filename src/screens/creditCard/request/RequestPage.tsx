import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading, StepIndicator } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  /** The index of the step, from 0 to 2. */
  step: number;
  title: string;
  loading?: boolean;
  children: ReactNode;
  /** The button that leads to the next step. */
  foot: ReactNode;
  testID: string;
};

/** The layout of each step of a card request: the progress on blue, and the question below on white. */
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
  /** Overlaps the blue part, or a thin line could show between the two. */
  under: { marginTop: -1 },
  content: { gap: 16, padding: 16 },
  /** Breaks the title into two lines of similar length. */
  title: { maxWidth: 246, alignSelf: 'center', marginBottom: 8 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
