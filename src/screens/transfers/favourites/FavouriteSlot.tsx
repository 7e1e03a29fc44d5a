import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { TextView, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  circle: ReactNode;
  /** The words under the circle, one per line. */
  words: readonly string[];
  width: number | `${number}%`;
  onPress: () => void;
  testID: string;
};

/** An entry in the row of favourites: a circle with words below it. */
export const FavouriteSlot = ({ circle, words, width, onPress, testID }: Props) => (
  <Touchable
    accessibilityLabel={words.join(' ')}
    onPress={onPress}
    style={[styles.slot, { width }]}
    testID={testID}
  >
    {circle}
    {words.map((word, index) => (
      <TextView
        // biome-ignore lint/suspicious/noArrayIndexKey: first and last name may be the same
        key={index}
        align="center"
        lines={1}
        size={FontSizes.fontMin}
        color={Colors.white}
        text={word}
        style={styles.word}
      />
    ))}
  </Touchable>
);

const styles = StyleSheet.create({ slot: { alignItems: 'center' }, word: { maxWidth: '100%' } });
