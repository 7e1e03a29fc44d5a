import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** After this long without a scroll event, the next one belongs to a new movement of the finger or the wheel. */
const PAUSE = 250;

/** Returns a scroll handler that calls `onScrollOn` near the end of a list, once per movement of the finger. */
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
