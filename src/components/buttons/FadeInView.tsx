import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Movable } from '@/components/modals/Movable';
import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { noop } from '@/utils/noop';

import { Touchable } from './Touchable';

type Props = {
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string | undefined;
};

const unseen = { ...HOME, opacity: 0 };

/** Content that fades in once, when it first shows, and can be pressed. */
export function FadeInView({ onPress = noop, ...rest }: Props) {
  const mover = useRef<MovableHandle>(null);
  useLayoutEffect(() => mover.current?.travel(HOME, prefersReducedMotion() ? 150 : 400, 'enter'), []);
  return (
    <Movable handle={mover} start={unseen} style={{ maxWidth: '100%' }}>
      {onPress === noop ? <View {...rest} /> : <Touchable {...rest} onPress={onPress} />}
    </Movable>
  );
}
