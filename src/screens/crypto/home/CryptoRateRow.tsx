import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, TextView, Title, Touchable, useLargeLetters, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type Words = { title: string; subtitle: string };

type Props = {
  didi: DrawingName;
  left: Words;
  /** The price, and how it changed. */
  right: Words;
  /** What the row emphasizes: the value of a holding, or the price of a coin. */
  stress: 'value' | 'price';
  onPress: () => void;
  testID: string;
};

const colorOf = (change: string) =>
  (change.includes('+') && Colors.greenGoal2) ||
  (change.includes('-') && Colors.banelcoRed) ||
  Colors.newGray;

/** A row for one coin. */
export function CryptoRateRow({ didi, left, right, stress, onPress, testID }: Props) {
  const isLarge = useLargeLetters();
  const isPrice = stress === 'price';
  return (
    <Touchable onPress={onPress} style={styles.row} testID={testID}>
      <Zivu name={didi} size={36} color={Colors.mineShaft} />
      <View style={[styles.words, isLarge ? styles.below : styles.beside]}>
        <View style={styles.left}>
          {isPrice ? <Title text={left.title} /> : <BodyText text={left.title} />}
          {isPrice ? <SecondLine text={left.subtitle} /> : <Title text={left.subtitle} />}
        </View>
        <View style={styles.right}>
          {isPrice ? (
            <BodyText align={isLarge ? 'left' : 'right'} font="medium" text={right.title} />
          ) : (
            <SecondLine align={isLarge ? 'left' : 'right'} text={right.title} />
          )}
          <TextView
            medium
            align={isLarge ? 'left' : 'right'}
            size={FontSizes.fontMin}
            color={colorOf(right.subtitle)}
            text={right.subtitle}
          />
        </View>
      </View>
      <Zivu name="chevron-right" size={24} color={Colors.mineShaft} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 4,
    backgroundColor: Colors.white,
  },
  words: { flex: 1 },
  /** If the amount doesn't fit next to the name, it moves below it. */
  beside: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  below: { gap: 4 },
  left: { flexGrow: 1, flexShrink: 1 },
  right: { flexGrow: 1 },
});
