import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, TextView, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanBound } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  bounds: readonly LoanBound[];
  selected: LoanBound;
  onSelect: (bound: LoanBound) => void;
};

/** The cards to choose the number of installments. The last is the default, so the row starts scrolled to its end. */
export function BoundCards({ bounds, selected, onSelect }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    // Around the scroll view: with a role of its own, Android's screen reader wouldn't scroll it.
    <View role="radiogroup" aria-label={getText('loans.dues')} style={styles.window}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => row.current?.scrollToEnd()}
        contentContainerStyle={styles.row}
      >
        {bounds.map((bound) => {
          const isSelected = bound.allowDues === selected.allowDues;
          return (
            <Touchable
              key={bound.allowDues}
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelect(bound)}
              style={[styles.card, isSelected && styles.selected]}
              testID={`LoanCreateScreen.dues.${bound.allowDues}`}
            >
              <View style={[styles.number, isSelected && styles.green]}>
                <TextView
                  bold
                  align="center"
                  color={isSelected ? Colors.white : Colors.mineShaft}
                  size={FontSizes.fontBigMedium}
                  text={bound.allowDues}
                />
              </View>
              <BodyText align="center" text={getText('loans.dues')} />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignSelf: 'stretch', marginHorizontal: -16 },
  row: { flexGrow: 1, gap: 8, paddingHorizontal: 16 },
  card: {
    flexGrow: 1,
    minWidth: 80,
    gap: 4,
    alignItems: 'center',
    padding: 10,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.springGreen },
  number: { minWidth: 40, padding: 6, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
  green: { backgroundColor: Colors.springGreen },
});
