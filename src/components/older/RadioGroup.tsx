import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { RadioButton, type RadioButtonProps } from '@/components/selection/RadioButton';
import { noop } from '@/utils/noop';

type Props<Value> = {
  radioButtons?: readonly Omit<RadioButtonProps<Value>, 'selected' | 'onPress'>[] | undefined;
  /** Called with the first option's value at once, and then with every chosen one. */
  onPress?: ((value: Value) => void) | undefined;
  disabled?: boolean | undefined;
  flexDirection?: 'row' | 'column' | undefined;
  style?: StyleProp<ViewStyle>;
};

/** Radio buttons of which one is always chosen, initially the first. */
export function RadioGroup<Value extends string | number>({
  radioButtons = [],
  onPress = noop,
  disabled = false,
  flexDirection = 'row',
  style,
}: Props<Value>) {
  const [chosen, setChosen] = useState(radioButtons[0]?.value);
  const tellFirst = useEffectEvent(() => {
    if (chosen !== undefined) onPress(chosen);
  });
  useEffect(() => tellFirst(), []);
  return (
    <View accessibilityRole="radiogroup" style={[styles.group, { flexDirection }, style]}>
      {radioButtons.map((option) => (
        <RadioButton
          key={option.value}
          {...option}
          selected={option.value === chosen}
          disabled={disabled || option.disabled}
          onPress={(value) => {
            setChosen(value);
            onPress(value);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { flexWrap: 'wrap', gap: 16 } });
