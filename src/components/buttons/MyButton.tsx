import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { HitArea } from './HitArea';
import { leadsOn } from './leadsOn';
import { Pressable } from './Pressable';
import { usePressGuard } from './usePressGuard';

/** A button without a label needs a name for screen readers. */
type Name =
  | { label: string; component?: ReactElement | undefined; accessibilityLabel?: string | undefined }
  | { label?: undefined; component: ReactElement; accessibilityLabel: string };

export type MyButtonProps = Name & {
  onPressButton?: (() => void) | undefined;
  backgroundColor?: string | undefined;
  fontColor?: string | undefined;
  borderColor?: string | undefined;
  fontSize?: number | undefined;
  padding?: number | undefined;
  /** Minimum height: enlarged text makes the button grow. */
  height?: number | undefined;
  fullWidth?: boolean | undefined;
  inverted?: boolean | undefined;
  disabled?: boolean | string | undefined;
  /** Disables the button without greying it out. */
  lightDisabled?: boolean | undefined;
  /** Whether a press may send an order at once. Enter in a field doesn't press such a button. */
  orders?: boolean | undefined;
  styles?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  testIDText?: string | undefined;
};

/** The standard button. After a press it ignores further ones for half a second. */
export function MyButton({
  onPressButton = noop,
  label = '',
  component,
  accessibilityLabel,
  backgroundColor = Colors.springGreen,
  fontColor,
  borderColor = Colors.transparent,
  fontSize = FontSizes.fontSubTitle,
  padding = 8,
  height = 40,
  fullWidth = true,
  inverted = false,
  disabled = false,
  lightDisabled = false,
  orders = false,
  styles: ownStyle,
  testID = '',
  testIDText = '',
}: MyButtonProps) {
  const press = usePressGuard(onPressButton);
  const off = Boolean(disabled);
  const fill =
    (lightDisabled && Colors.white) ||
    (off && Colors.grayLumo) ||
    (inverted && Colors.white) ||
    backgroundColor;
  const beyond = Math.max(0, (44 - height) / 2);
  const ink = fontColor ?? (inverted ? Colors.springGreen : Colors.white);
  return (
    <Pressable
      {...(backgroundColor === Colors.springGreen && !inverted && !orders && leadsOn)}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? label}
      disabled={off || lightDisabled}
      hitSlop={beyond}
      onPress={press}
      testID={testID}
      style={({ pressed }) => [
        styles.button,
        fullWidth ? styles.wide : styles.narrow,
        { minHeight: height, padding, backgroundColor: fill },
        { borderColor: inverted ? Colors.borderGrey : borderColor, opacity: off ? 0.5 : pressed ? 0.7 : 1 },
        ownStyle,
      ]}
    >
      {/* One point more than `hitSlop`, because positions start inside the border. */}
      <HitArea slop={beyond + 1} />
      {component ?? (
        <View style={styles.label}>
          <TextView medium align="center" text={label} size={fontSize} color={ink} testID={testIDText} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 120,
    marginTop: 10,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  wide: { alignSelf: 'stretch' },
  narrow: { alignSelf: 'center' },
  label: { paddingHorizontal: 16 },
});
