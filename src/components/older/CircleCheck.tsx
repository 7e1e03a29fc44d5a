import { useState } from 'react';

import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { CircleButton, type CircleButtonProps } from './CircleButton';

type Props = Omit<CircleButtonProps, 'onPress' | 'checked' | 'didi'> & {
  didi: PictureName;
  onPress?: ((checked: boolean) => void) | undefined;
  checkedColor?: string | undefined;
  uncheckedColor?: string | undefined;
};

/** A round button that stays on until it is pressed again. It starts off, and only the customer changes it. */
export function CircleCheck({
  onPress,
  checkedColor = Colors.dodgerBlue,
  uncheckedColor = Colors.grayAlto,
  style,
  ...rest
}: Props) {
  const [checked, setChecked] = useState(false);

  function toggle() {
    onPress?.(!checked);
    setChecked(!checked);
  }

  const borderColor = checked ? checkedColor : uncheckedColor;
  return (
    <CircleButton
      {...rest}
      checked={checked}
      onPress={toggle}
      style={[{ borderWidth: 1.5, borderColor }, style]}
    />
  );
}
