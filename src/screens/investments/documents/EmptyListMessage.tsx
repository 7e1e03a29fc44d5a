import { StyleSheet } from 'react-native';

import { BodyText } from '@/components';

/** The text shown in place of an empty list. */
export const EmptyListMessage = ({ text }: { text: string }) => (
  <BodyText align="center" style={styles.text} text={text} />
);

const styles = StyleSheet.create({ text: { paddingVertical: 32 } });
