import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

export type SlidingBulletProps = ViewProps & { offset: number };

/** A view that slides to its `offset`, also when it first shows. */
export function SlidingBullet({ offset, style, ...view }: SlidingBulletProps) {
  const [translateX] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const way = {
      toValue: offset,
      duration: 300,
      easing: Easing.bezier(0.2, 0, 0, 1),
      useNativeDriver: true,
    };
    Animated.timing(translateX, way).start();
  }, [translateX, offset]);
  return <Animated.View {...view} style={[style, { transform: [{ translateX }] }]} />;
}
