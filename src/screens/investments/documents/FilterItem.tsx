import { StyleSheet } from 'react-native';

import { SecondLine, Touchable, Zivu } from '@/components';
import { switchedOn } from '@/components/buttons/switchedOn';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  onPress: () => void;
  selected?: boolean;
  /** Whether the filter is on, for screen readers. Default: `selected`. */
  isOn?: boolean;
  /** `backgroundColor` and `textColor` override the colors that show whether the chip is selected. */
  backgroundColor?: string;
  textColor?: string;
};

/** A chip that filters a list, or names the current filter. */
export const FilterItem = ({
  title,
  onPress,
  selected = false,
  isOn = selected,
  backgroundColor,
  textColor,
}: Props) => (
  <Touchable
    {...switchedOn(isOn)}
    hitSlop={7}
    onPress={onPress}
    style={[styles.chip, selected && styles.selected, backgroundColor !== undefined && { backgroundColor }]}
  >
    <SecondLine color={textColor ?? Colors.mineShaft} text={title} />
    {selected ? <Zivu name="cross" size={10} color={Colors.mineShaft} /> : null}
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 30,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.transparent,
    backgroundColor: Colors.borderGrey,
  },
  selected: { borderColor: Colors.newGreen, backgroundColor: Colors.white },
});
