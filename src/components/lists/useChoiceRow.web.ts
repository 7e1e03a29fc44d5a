import { useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

import type { ChoiceRow } from './useChoiceRow.types';

/** For how long a finger's move or a turn of the wheel explains that the row scrolls. */
const OWN_MS = 500;
/** After this long without movement, scrolling has ended. */
const REST_MS = 150;

type KeyPress = { key: string; target: HTMLElement; currentTarget: HTMLElement; preventDefault(): void };

const ways: Readonly<Record<string, -1 | 1>> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/**
 * Props for a row that snaps to one of its options. Scrolling chooses only by finger, wheel or mouse: browsers also
 * scroll to what has the focus or is being read, and the row then returns to the chosen option. For the keyboard, the
 * row is a single stop, where the arrow keys choose.
 */
export function useChoiceRow({ step, count, chosen, onChoose }: ChoiceRow) {
  const scroller = useRef<ScrollViewInstance>(null);
  const moved = useRef(Number.NEGATIVE_INFINITY);
  /** Whether an option was chosen since the mouse was last pressed. The row may still glide from a drag then. */
  const isChosen = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const bring = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: index * step, animated: animated && !prefersReducedMotion() });
  const comeBack = useEffectEvent(() => bring(chosen, true));
  const noteMove = () => {
    moved.current = performance.now();
  };

  function choose(index: number) {
    // Scrolling there chooses none of the options on the way.
    moved.current = Number.NEGATIVE_INFINITY;
    isChosen.current = true;
    onChoose(index);
    bring(index, true);
  }
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    clearTimeout(rest.current);
    // While a mouse drags a row, and while the row glides on, it doesn't snap (`followMouse`).
    const isFree = (scroller.current as unknown as HTMLElement).style.scrollSnapType === 'none';
    const isDragged = isFree && !isChosen.current;
    if (!isDragged && performance.now() - moved.current > OWN_MS) {
      rest.current = setTimeout(comeBack, REST_MS);
      return;
    }
    noteMove();
    const reached = Math.round(nativeEvent.contentOffset.x / step);
    if (reached >= 0 && reached < count) onChoose(reached);
  }
  function stepByKey(event: KeyPress) {
    const next = chosen + (ways[event.key] ?? 0);
    if (next === chosen || event.target.role !== 'radio') return;
    event.preventDefault(); // otherwise the page scrolls
    if (next < 0 || next >= count) return;
    choose(next);
    event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]')[next]?.focus({ preventScroll: true });
  }

  return {
    row: {
      ref: scroller,
      onContentSizeChange: () => bring(chosen, false), // the window has another width
      onScroll: follow,
      onTouchMove: noteMove,
      onWheel: noteMove,
      onMouseDown() {
        isChosen.current = false;
      },
      onKeyDown: stepByKey,
    },
    option: (index: number) => ({
      onPress: () => choose(index),
      tabIndex: index === chosen ? (0 as const) : (-1 as const),
    }),
  };
}
