import { StyleSheet, View } from 'react-native';

import { TextView, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

const SIZE = 35;
const SHOWN = 3;

type Props = { itemList: readonly DrawingName[] };

/** The first few logos, overlapping, and the number of the others. */
export function BankLogoStack({ itemList }: Props) {
  const others = itemList.length - SHOWN;
  return (
    <View style={styles.row} aria-hidden>
      {itemList.slice(0, SHOWN).map((name, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: several accounts may be at the same bank
        <View key={index} style={[styles.logo, index > 0 && styles.over]}>
          <Zivu name={name} size={SIZE - 2} />
        </View>
      ))}
      {others > 0 ? (
        <View style={[styles.logo, styles.over, styles.others]}>
          <TextView
            semiBold
            size={FontSizes.fontMin}
            color={Colors.blueText}
            text={`+ ${others}`}
            maxFontSizeMultiplier={1}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  logo: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  over: { marginLeft: -12 },
  others: { borderWidth: 1, borderColor: Colors.white, backgroundColor: Colors.labelBlue },
});
