import { useImperativeHandle, useState } from 'react';
import { Animated, Dimensions, Easing, type LayoutChangeEvent } from 'react-native';

import { type Curve, HOME, type MovableHandle, type MovableProps, type Place } from './MovableHandle';

const curves: Record<Curve, (time: number) => number> = {
  enter: Easing.bezier(0.2, 0, 0, 1),
  leave: Easing.bezier(0.4, 0, 1, 1),
};

/** Animates a view natively, so that it moves smoothly while the JavaScript thread is busy. */
function createMover(start: Place) {
  let height: number | undefined;
  let departure: (() => void) | undefined;
  const distance = ({ y }: Place) => (y === 'height' ? (height ?? Dimensions.get('window').height) : y);
  const y = new Animated.Value(distance(start));
  const opacity = new Animated.Value(start.opacity);
  let startsBelow = start.y === 'height';

  const handle: MovableHandle = {
    place(at) {
      departure = undefined;
      y.setValue(distance(at));
      opacity.setValue(at.opacity);
    },
    travel(to, duration, curve) {
      const way = { duration, easing: curves[curve], useNativeDriver: true };
      departure = () =>
        Animated.parallel([
          Animated.timing(y, { ...way, toValue: distance(to) }),
          Animated.timing(opacity, { ...way, toValue: to.opacity }),
        ]).start();
      if (!startsBelow) departure();
    },
  };
  return {
    handle,
    style: { opacity, transform: [{ translateY: y }] },
    /** Starts the animation of a view that comes from below, which needs the view's height. */
    measure(newHeight: number) {
      height = newHeight;
      if (!startsBelow) return;
      startsBelow = false;
      y.setValue(newHeight);
      departure?.();
    },
  };
}

export function Movable({ handle, start = HOME, style, onLayout, ...view }: MovableProps) {
  const [mover] = useState(() => createMover(start));
  useImperativeHandle(handle, () => mover.handle, [mover]);
  const measure = (event: LayoutChangeEvent) => {
    mover.measure(event.nativeEvent.layout.height);
    onLayout?.(event);
  };
  return <Animated.View {...view} onLayout={measure} style={[style, mover.style]} />;
}
