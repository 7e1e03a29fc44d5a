import { StyleSheet, View } from 'react-native';

import { BodyText, TextView, Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** `note` sums the text up. */
type Props = { title: string; text: string; note?: string };

export const HelpSection = ({ title, text, note }: Props) => (
  <View style={styles.section}>
    <Title accessibilityRole="header" text={title} />
    <BodyText text={text} />
    {note ? <TextView bold size={FontSizes.ten} color={Colors.newGray} text={note} /> : null}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 4 } });
