import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { LoopingProps, Moment } from './Looping.types';

const keyframe = ({ x, y, scale, opacity }: Moment) => ({
  transform: `translate(${x}px, ${y}px) scale(${scale})`,
  opacity,
});

/** Repeats an animation, which the browser runs smoothly while JavaScript is busy. */
export function Looping({ moments, duration, ...view }: LoopingProps) {
  const host = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    const element = host.current as unknown as HTMLElement;
    const loop = element.animate(moments.map(keyframe), { duration, iterations: Number.POSITIVE_INFINITY });
    return () => loop.cancel();
  }, [moments, duration]);
  return <View {...view} ref={host} />;
}
