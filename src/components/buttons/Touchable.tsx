import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { HitArea } from './HitArea';
import { Pressable } from './Pressable';
import { pressByKey } from './pressByKey';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Anything pressed that is no `MyButton`: it answers the finger at once. Without words in it, name it. */
export function Touchable({ style, children, hitSlop, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={hitSlop}
      {...pressByKey(rest)}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    >
      <HitArea slop={hitSlop} />
      {children}
    </Pressable>
  );
}
