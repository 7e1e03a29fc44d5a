import { StyleSheet, View } from 'react-native';

import { BodyText, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The one thing that a confirmation is about: an amount, or a number. */
export const ConfirmHead = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.head}>
    <BodyText text={title} />
    <TextView bold align="center" size={FontSizes.thirtyTwo} color={Colors.mineShaft} text={text} />
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingTop: 8, paddingBottom: 24 },
});
