import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import type { LoopingProps } from './Looping.types';

/** Repeats an animation natively, so that it runs smoothly while the JavaScript thread is busy. */
export function Looping({ moments, duration, style, ...view }: LoopingProps) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = Animated.timing(time, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [time, duration]);

  const inputRange = moments.map((_, index) => index / (moments.length - 1));
  const along = (outputRange: number[]) => time.interpolate({ inputRange, outputRange });
  const place = {
    opacity: along(moments.map(({ opacity }) => opacity)),
    transform: [
      { translateX: along(moments.map(({ x }) => x)) },
      { translateY: along(moments.map(({ y }) => y)) },
      { scale: along(moments.map(({ scale }) => scale)) },
    ],
  };
  return <Animated.View {...view} style={[style, place]} />;
}
