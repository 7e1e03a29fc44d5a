import { ScrollView, StyleSheet } from 'react-native';

import { BodyText, Touchable, Zivu } from '@/components';
import { switchedOn } from '@/components/buttons/switchedOn';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { CATEGORY_CHOICES, type CategoryChoice } from './AdiCategory';

type Props = {
  /** In the order in which they were chosen. */
  selected: readonly CategoryChoice[];
  onChange: (selected: CategoryChoice[]) => void;
};

/** The row of buttons that filter a month's movements by category. */
export function AdiSearchComponent({ selected, onChange }: Props) {
  const toggle = (choice: CategoryChoice) =>
    onChange(
      selected.includes(choice) ? selected.filter((other) => other !== choice) : [...selected, choice],
    );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {selected.length > 0 ? (
        <Touchable
          accessibilityLabel={getText('filters.cleanFilters')}
          hitSlop={8}
          onPress={() => onChange([])}
          style={[styles.pill, styles.clear]}
          testID="AdiSearchComponent.clear"
        >
          <Zivu name="cross" size={14} color={Colors.mineShaft} />
        </Touchable>
      ) : null}
      {CATEGORY_CHOICES.map((choice) => {
        const isSelected = selected.includes(choice);
        return (
          <Touchable
            key={choice.title}
            {...switchedOn(isSelected)}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => toggle(choice)}
            style={[styles.pill, isSelected && styles.selected]}
          >
            <BodyText text={getText(choice.title)} />
            {isSelected ? <Zivu name="cross" size={12} color={Colors.mineShaft} /> : null}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  pill: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.inputBackgroundGray,
    borderRadius: 24,
    backgroundColor: Colors.inputBackgroundGray,
  },
  selected: { borderColor: Colors.newGreen, backgroundColor: Colors.white },
  clear: { width: 32, paddingHorizontal: 0 },
});
