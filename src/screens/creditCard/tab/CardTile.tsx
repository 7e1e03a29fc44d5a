import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = {
  /** The card itself, as a `MiniCardImage`. */
  image: ReactNode;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
  children: ReactNode;
};

const IMAGE = { width: 129, height: 81 };

/** The tile of one of the customer's cards: its amounts with its picture beside them, or below if there is no room. */
export function CardTile({ image, onPress, disabled = false, testID, children }: Props) {
  const { width } = useWindowDimensions();
  const scale = Math.min(1, (width * 0.47 - 54) / IMAGE.width);
  return (
    <View style={[GlobalStyles.card, styles.tile]}>
      <Touchable disabled={disabled} onPress={onPress} testID={testID} style={styles.row}>
        {children}
        <View style={{ width: IMAGE.width * scale, height: IMAGE.height * scale }}>
          <View style={[styles.image, { transform: [{ scale }] }]}>{image}</View>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { marginHorizontal: 24 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 8,
    minHeight: 112,
    padding: 16,
  },
  image: { ...IMAGE, transformOrigin: 'top left' },
});
