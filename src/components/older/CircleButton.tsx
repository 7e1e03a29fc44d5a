import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { noop } from '@/utils/noop';

export type CircleButtonProps = {
  /** The button's purpose, for screen readers, since it only shows a picture. */
  accessibilityLabel: string;
  didi?: PictureName | undefined;
  onPress?: (() => void) | undefined;
  size?: number | undefined;
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean | undefined;
  /** Whether the button is on, for one that can stay on or off. */
  checked?: boolean | undefined;
  children?: ReactNode;
  testID?: string | undefined;
};

/** A round button with a picture. */
export function CircleButton({
  accessibilityLabel,
  didi,
  onPress = noop,
  size = 75,
  color = Colors.white,
  style,
  disabled = false,
  checked,
  children,
  testID,
}: CircleButtonProps) {
  return (
    <Touchable
      accessibilityRole={checked === undefined ? 'button' : 'checkbox'}
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
        style,
      ]}
    >
      {didi ? <AppPicture name={didi} size={size / 2} /> : null}
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    margin: 20,
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 2,
    shadowColor: Colors.grayAlto,
    shadowOpacity: 1,
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: 4,
  },
});
