import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';
import { onceLaidOut } from '@/utils/onceLaidOut';

import type { ChoiceRow } from './useChoiceRow.types';

/**
 * Props for a row that snaps to one of its options. A press chooses an option, and so does scrolling by finger, but not
 * by a screen reader, which scrolls the row while it reads the options.
 */
export function useChoiceRow({ step, count, chosen, onChoose }: ChoiceRow) {
  const scroller = useRef<ScrollViewInstance>(null);
  /** Whether a finger drags the row or has thrown it. `undefined` while something else scrolls it. */
  const finger = useRef<'drag' | 'throw'>(undefined);

  const bring = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: index * step, animated: animated && !prefersReducedMotion() });

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const reached = Math.round(nativeEvent.contentOffset.x / step);
    if (finger.current && reached >= 0 && reached < count) onChoose(reached);
  }
  return {
    row: {
      ref: scroller,
      // A tablet was turned, or a foldable phone opened.
      onContentSizeChange: () => onceLaidOut(() => bring(chosen, false)),
      onScrollBeginDrag() {
        finger.current = 'drag';
      },
      onScrollEndDrag() {
        finger.current = 'throw';
      },
      onScroll: follow,
      onMomentumScrollEnd(event: NativeSyntheticEvent<NativeScrollEvent>) {
        follow(event);
        // During a drag, this is the end of an older slide, which the finger has stopped.
        if (finger.current === 'throw') finger.current = undefined;
      },
    },
    option: (index: number) => ({
      onPress() {
        finger.current = undefined; // scrolling there chooses none of the options on the way
        onChoose(index);
        bring(index, true);
      },
    }),
  };
}
