import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextView, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type Props = {
  picture: ReactNode;
  text: string | undefined;
  /** What a screen reader says in place of the text. */
  name?: string;
  onPress: () => void;
};

export const ExtractionCard = ({ picture, text, name, onPress }: Props) => (
  <Touchable accessibilityLabel={name} onPress={onPress} style={styles.card}>
    <View style={styles.picture}>{picture}</View>
    <TextView medium align="center" lines={1} size={FontSizes.fontMin} color={Colors.mineShaft} text={text} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...frame, minWidth: 88, alignItems: 'center', gap: 8, padding: 12 },
  picture: { minHeight: 36, justifyContent: 'center' },
});
