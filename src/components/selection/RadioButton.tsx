import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BodyText } from '@/components/texts/BodyText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { RadioRing } from './RadioRing';

export type RadioButtonProps<Value> = {
  value: Value;
  /** Read out by screen readers even if it isn't shown. */
  label: string;
  selected?: boolean | undefined;
  onPress?: ((value: Value) => void) | undefined;
  disabled?: boolean | undefined;
  /** Whether the label is under the ring, not beside it. */
  column?: boolean | undefined;
  bold?: boolean | undefined;
  color?: string | undefined;
  showLabel?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

/** One of several options. Its parent marks the chosen one. */
export function RadioButton<Value>({
  value,
  label,
  selected = false,
  onPress = noop,
  disabled = false,
  column = false,
  bold = false,
  color = Colors.warmGray,
  showLabel = true,
  style,
  testID,
}: RadioButtonProps<Value>) {
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={selected}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onPress(value)}
      testID={testID}
      style={[styles.option, column && styles.column, disabled && styles.disabled, style]}
    >
      <RadioRing selected={selected} />
      {showLabel ? <BodyText medium bold={bold} text={label} color={color} style={styles.label} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { flexDirection: 'column' },
  disabled: { opacity: 0.2 },
  label: { flexShrink: 1 },
});
