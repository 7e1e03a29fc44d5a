import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CardSegment } from '@/constants/CardSegment';
import { cardFace } from '@/theme/drawings/cardFace';

import { CardPlate } from './CardPlate';
import { darkLooks } from './darkLooks';

type Props = {
  segment?: string | undefined;
  children?: ReactNode;
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Size of the container. `widthBackgroundImage` is that of the card inside. */
  widthContainer?: ViewStyle;
  widthBackgroundImage?: ViewStyle;
};

/** A card as it is offered, with only the mark of the bank on it. `children` are the text. */
export function NewCreditCardBase({
  segment = CardSegment.STANDARD,
  children,
  onPress,
  style,
  imageStyle,
  widthContainer,
  widthBackgroundImage,
}: Props) {
  const face = cardFace(darkLooks[segment] ?? 'blue', { width: 320, height: 185, point: 9 });
  return (
    <View style={[styles.room, style, widthContainer]}>
      <CardPlate
        face={face}
        onPress={onPress}
        imageStyle={imageStyle}
        style={[styles.card, widthBackgroundImage]}
      >
        <View style={styles.content}>{children}</View>
      </CardPlate>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the card's shadow. */
  room: { width: 328, maxWidth: '100%', padding: 4, alignItems: 'center' },
  card: { minHeight: 185 },
  content: { flexGrow: 1, margin: 16 },
});
