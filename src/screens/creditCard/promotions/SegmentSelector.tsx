import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextView, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import type { Segment } from './segments';

type Props = {
  allSegments: readonly Segment[];
  selected?: Segment | undefined;
  onSelect?: (segment: Segment) => void;
  /** Whether the chips are only labels, which can't be pressed. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const Name = ({ name }: Segment) => (
  <TextView
    semiBold
    align="center"
    size={FontSizes.fontMin}
    maxFontSizeMultiplier={1.3}
    color={Colors.white}
    text={name}
  />
);

/** The tiers of the credit card, one chip each. */
export const SegmentSelector = ({
  allSegments,
  selected,
  onSelect = noop,
  disabled = false,
  style,
}: Props) => (
  <View accessible={disabled} role={disabled ? 'list' : 'radiogroup'} style={[styles.row, style]}>
    {allSegments.map((segment) => {
      const { type, color: backgroundColor } = segment;
      if (disabled)
        return (
          <View key={type} role="listitem" style={[styles.chip, { backgroundColor }]}>
            <Name {...segment} />
          </View>
        );
      const isSelected = type === selected?.type;
      return (
        <Touchable
          key={type}
          accessibilityRole="radio"
          aria-checked={isSelected}
          hitSlop={6}
          onPress={() => onSelect(segment)}
          style={[styles.chip, styles.choice, { backgroundColor, opacity: isSelected ? 1 : 0.4 }]}
        >
          <Name {...segment} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
  },
  choice: { flexGrow: 1 },
});
