import { StyleSheet } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { switchedOn } from '@/components/buttons/switchedOn';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

type Props = {
  title: string;
  selected?: boolean;
  /** Whether to show a cross, because pressing the item removes the filter. */
  withClose?: boolean;
  onPress?: () => void;
};

export function FilterItem({ title, selected = false, withClose = false, onPress = noop }: Props) {
  const color = selected ? Colors.white : Colors.mineShaft;
  return (
    <Touchable
      {...switchedOn(selected || withClose)}
      hitSlop={8}
      onPress={onPress}
      style={[styles.pill, selected && styles.selected]}
    >
      <BodyText lines={1} medium={selected} color={color} text={title} />
      {withClose ? <AppPicture name="close" size={14} tintColor={color} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: Colors.inputBackgroundGray,
  },
  selected: { backgroundColor: Colors.springGreen },
});
