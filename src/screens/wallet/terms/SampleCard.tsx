import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SecondLine, TextView, Zivu } from '@/components';
import { CardPlate } from '@/components/cards/CardPlate';
import { Colors } from '@/theme/Colors';
import { type CardLook, cardFace } from '@/theme/drawings/cardFace';
import type { DrawingName } from '@/theme/drawings/DrawingName';

type Props = {
  look: CardLook;
  caption: string;
  number?: string;
  color?: string;
  logo: DrawingName;
  size?: number;
};

const SHAPE = 1.72;

/** A card that shows a payment method as an example. */
export function SampleCard({ look, caption, number, color = Colors.white, logo, size = 24 }: Props) {
  const width = useWindowDimensions().width * 0.26;
  const height = width / SHAPE;
  return (
    <View accessible style={styles.sample}>
      <CardPlate face={cardFace(look, { width, height })} style={[styles.card, { width, height }]}>
        <TextView medium align="right" size={8} maxFontSizeMultiplier={1} color={color} text={number} />
        <View>
          <Zivu name={logo} width={size} height={size * 0.4} />
        </View>
      </CardPlate>
      <SecondLine align="center" text={caption} />
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { alignItems: 'center', gap: 8 },
  card: { alignItems: 'flex-end', justifyContent: 'space-between', padding: 6 },
});
