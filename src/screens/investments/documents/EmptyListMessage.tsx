import { StyleSheet } from 'react-native';

import { BodyText } from '@/components';

/** Stands in the place of a list without rows. */
export const EmptyListMessage = ({ text }: { text: string }) => (
  <BodyText align="center" style={styles.text} text={text} />
);

const styles = StyleSheet.create({ text: { paddingVertical: 32 } });
