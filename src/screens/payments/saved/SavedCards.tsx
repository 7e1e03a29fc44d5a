import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { TextView, Title, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type SavedCard = {
  /** Also identifies the card, since each number is saved only once. */
  number: string;
  /** The owner's name. */
  owner: string | undefined;
  /** Shown first on the card, such as the owner's initials. */
  left?: ReactNode;
  /** The logo of the phone company or transport network. */
  right: ReactNode;
  onPress: () => void;
};

/** Cards for the saved phones or transport cards, side by side. The edge of the next one is always visible. */
export function SavedCards({ cards }: { cards: readonly SavedCard[] }) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.row}
    >
      {cards.map(({ number, owner, left, right, onPress }) => (
        <Touchable key={number} onPress={onPress} style={[styles.card, { width: width * 0.86 }]}>
          <View style={styles.line}>
            {left}
            {owner ? <Title lines={1} text={owner} style={styles.owner} /> : <View style={styles.owner} />}
            {right}
          </View>
          <TextView bold size={FontSizes.twenty} color={Colors.mineShaft} text={number} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 17, paddingHorizontal: 16 },
  card: {
    ...frame,
    minHeight: 106,
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 28 },
  owner: { flex: 1 },
});
