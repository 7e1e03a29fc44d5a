import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

import type { ChoiceRow } from './useChoiceRow.types';

/** Props for a row that snaps to one of its options: scrolling to an option chooses it, and so does a press. */
export function useChoiceRow({ step, count, chosen, onChoose }: ChoiceRow) {
  const scroller = useRef<ScrollViewInstance>(null);
  return {
    row: {
      ref: scroller,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const reached = Math.round(nativeEvent.contentOffset.x / step);
        if (reached !== chosen && reached >= 0 && reached < count) onChoose(reached);
      },
    },
    option: (index: number) => ({
      onPress: () => scroller.current?.scrollTo({ x: index * step, animated: !prefersReducedMotion() }),
    }),
  };
}
