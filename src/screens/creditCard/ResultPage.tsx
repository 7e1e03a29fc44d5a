import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContainerParent, ModalFooterContainer } from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { Colors } from '@/theme/Colors';

type Props = {
  color: string;
  /** The result, in white on `color`. */
  result: ReactNode;
  /** The details. */
  children: ReactNode;
  /** The button that closes the page. It stays visible while the rest scrolls. */
  exit: ReactNode;
  loading?: boolean;
  testID: string;
};

/** The last page of an operation with the card: the result on a coloured background, and the details below on white. */
export const ResultPage = ({ color, result, children, exit, loading = false, testID }: Props) => (
  <ContainerParent
    withPaddingTop
    withPaddingBottom={false}
    loading={loading}
    backgroundColor={color}
    testID={testID}
  >
    <ReadingView contentContainerStyle={styles.page}>
      <View style={styles.result}>{result}</View>
      <View style={styles.foot}>{children}</View>
    </ReadingView>
    <ModalFooterContainer containerStyle={styles.exit}>{exit}</ModalFooterContainer>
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
    paddingBottom: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  exit: { borderTopWidth: 0 },
});
