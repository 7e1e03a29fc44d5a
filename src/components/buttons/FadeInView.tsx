import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { noop } from '@/utils/noop';

import { Touchable } from './Touchable';

type Props = {
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string | undefined;
};

const appearing = { from: { opacity: 0 }, to: { opacity: 1 } };

/** Content that fades in once, when it first shows, and can be pressed. */
export function FadeInView({ onPress = noop, ...rest }: Props) {
  const still = useReducedMotion();
  return (
    <Animated.View style={{ animationName: appearing, animationDuration: still ? 150 : 400 }}>
      {onPress === noop ? <View {...rest} /> : <Touchable {...rest} onPress={onPress} />}
    </Animated.View>
  );
}
