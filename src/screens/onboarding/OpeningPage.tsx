import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { type RefreshControlProps, ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, ContainerParent, PageTitle, StepIndicator } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  subtitle?: string;
  /** The number of steps, and the current one. */
  progress?: ComponentProps<typeof StepIndicator>;
  loading: boolean;
  children: ReactNode;
  /** Stays above the keyboard. Usually the button to the next step. */
  foot?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps> | undefined;
  testID: string;
};

/** The layout of a step of an opening: progress, title, fields, and the button to the next step. */
export const OpeningPage = ({
  title,
  subtitle,
  progress,
  loading,
  children,
  foot,
  refreshControl,
  testID,
}: Props) => (
  <ContainerParent loading={loading} testID={testID}>
    {progress ? <StepIndicator {...progress} /> : null}
    <ScrollView
      keyboardShouldPersistTaps="handled"
      refreshControl={refreshControl}
      contentContainerStyle={styles.content}
    >
      <View style={styles.words}>
        <PageTitle text={title} />
        {subtitle ? <BodyText align="center" color={Colors.newGray} text={subtitle} /> : null}
      </View>
      {children}
    </ScrollView>
    {foot ? <View style={styles.foot}>{foot}</View> : null}
  </ContainerParent>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 32 },
  words: { gap: 8, marginBottom: 8 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
