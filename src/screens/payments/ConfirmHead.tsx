import { StyleSheet, View } from 'react-native';

import { BodyText, Figures } from '@/components';

/** The head of a confirmation page, with the amount or the phone number that it is about. */
export const ConfirmHead = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.head}>
    <BodyText text={title} />
    <Figures bold align="center" text={text} />
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingTop: 8, paddingBottom: 24 },
});
