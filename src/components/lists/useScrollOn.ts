import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Without a scroll for so long, the next one is a new movement of the finger or the wheel. */
const PAUSE = 250;

/** Tells when somebody scrolls on near the end of a list. One movement tells it once, however far it rolls. */
export function useScrollOn(onScrollOn: () => void) {
  const last = useRef(0);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const now = Date.now();
    const isNew = now - last.current > PAUSE;
    last.current = now;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (isNew && left < layoutMeasurement.height) onScrollOn();
  };
}
