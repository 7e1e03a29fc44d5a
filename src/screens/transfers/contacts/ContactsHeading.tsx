import { StyleSheet } from 'react-native';

import { Title } from '@/components';

/** The heading of a group of cards. */
export const ContactsHeading = ({ text }: { text: string }) => (
  <Title accessibilityRole="header" text={text} style={styles.heading} />
);

const styles = StyleSheet.create({ heading: { marginTop: 24, marginBottom: 8 } });
