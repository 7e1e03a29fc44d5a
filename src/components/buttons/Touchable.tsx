import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { HitArea } from './HitArea';
import { Pressable } from './Pressable';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Makes its content pressable, and dims it while pressed. Needs an `accessibilityLabel` if it contains no text. */
export function Touchable({ style, children, hitSlop, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={hitSlop}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    >
      <HitArea slop={hitSlop} />
      {children}
    </Pressable>
  );
}
