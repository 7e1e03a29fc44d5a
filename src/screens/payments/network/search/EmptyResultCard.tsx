import { StyleSheet, View } from 'react-native';

import { SecondLine, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type Props = { title: string; body: string };

/** A card in place of an empty list. It says why the list is empty, and what helps. */
export const EmptyResultCard = ({ title, body }: Props) => (
  <View style={styles.card} testID="cardEmptyResult">
    <TextView bold align="center" size={FontSizes.fontSubTitle} text={title} />
    <SecondLine semiBold align="center" text={body} />
  </View>
);

const styles = StyleSheet.create({
  card: { ...frame, gap: 8, margin: 16, padding: 16, backgroundColor: Colors.white },
});
