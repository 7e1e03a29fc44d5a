import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  color: string;
  /** What became of it, in white. */
  result: ReactNode;
  /** The details, and the way out. */
  children: ReactNode;
  loading?: boolean;
  testID: string;
};

/** The end of an operation with the card: the result on its colour, and a white page that rises over it. */
export const ResultPage = ({ color, result, children, loading = false, testID }: Props) => (
  <ContainerParent
    withPaddingTop
    withPaddingBottom={false}
    loading={loading}
    backgroundColor={color}
    testID={testID}
  >
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.result} accessibilityLiveRegion="polite">
        {result}
      </View>
      <View style={styles.foot}>{children}</View>
    </ScrollView>
  </ContainerParent>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  result: {
    flexGrow: 1,
    minHeight: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
  },
  foot: {
    gap: 16,
    padding: 16,
    paddingTop: 24,
    paddingBottom: 32,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
});
