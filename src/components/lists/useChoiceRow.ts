import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

import type { ChoiceRow } from './useChoiceRow.types';

/**
 * Props for a row that snaps to one of its options. A press chooses an option, and so does scrolling by finger, but not
 * by a screen reader, which scrolls the row while it reads the options.
 */
export function useChoiceRow({ step, count, chosen, onChoose }: ChoiceRow) {
  const scroller = useRef<ScrollViewInstance>(null);
  const isByFinger = useRef(false);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const reached = Math.round(nativeEvent.contentOffset.x / step);
    if (isByFinger.current && reached !== chosen && reached >= 0 && reached < count) onChoose(reached);
  }
  return {
    row: {
      ref: scroller,
      onScrollBeginDrag() {
        isByFinger.current = true;
      },
      onScroll: follow,
      onMomentumScrollEnd(event: NativeSyntheticEvent<NativeScrollEvent>) {
        follow(event);
        isByFinger.current = false;
      },
    },
    option: (index: number) => ({
      onPress() {
        isByFinger.current = false; // scrolling there chooses none of the options on the way
        onChoose(index);
        scroller.current?.scrollTo({ x: index * step, animated: !prefersReducedMotion() });
      },
    }),
  };
}
