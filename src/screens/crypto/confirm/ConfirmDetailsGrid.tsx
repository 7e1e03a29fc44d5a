import { StyleSheet, View } from 'react-native';

import { TextView, Title, useLargeLetters } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type Props = { details: readonly { label: string; value: string }[] };

/** The details of the order, two in a row. */
export function ConfirmDetailsGrid({ details }: Props) {
  const isLarge = useLargeLetters();
  return (
    <View style={styles.box}>
      {details.map(({ label, value }, index) => {
        const isRight = index % 2 === 1 && !isLarge;
        const align = isRight ? 'right' : 'left';
        return (
          <View
            key={label}
            accessible
            style={[styles.item, { width: isLarge ? '100%' : isRight ? '55%' : '45%' }]}
          >
            <TextView align={align} size={FontSizes.fontMin} color={Colors.mineShaft} text={label} />
            <Title align={align} color={Colors.darkGray} text={value} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...frame, flexDirection: 'row', flexWrap: 'wrap', paddingTop: 16, paddingHorizontal: 16 },
  item: { gap: 4, marginBottom: 16 },
});
