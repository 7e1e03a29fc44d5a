import { useLayoutEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';

import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { prefersReducedMotion } from '@/platform/reducedMotion';

import { moveItem, placeAfter } from './sorting';

type Row = { mover: MovableHandle | null; height: number };
type Drag = { from: number; to: number; start: number };

const STEP_MS = 150;
const at = (y: number) => ({ y, opacity: 1 });

/** Lets a finger drag a row by its handle, while the others make room for it. */
export function useSorting<Item>(
  items: readonly Item[],
  keyOf: (item: Item) => string,
  onSorted: (items: Item[]) => void,
) {
  const rows = useRef(new Map<string, Row>());
  const drag = useRef<Drag>(undefined);
  const [lifted, setLifted] = useState<string>();
  const hasOffsets = useRef(false);

  // After a drag, the rows are rendered in their new order. The offsets that made room are removed.
  useLayoutEffect(() => {
    if (drag.current || !hasOffsets.current) return;
    hasOffsets.current = false;
    for (const { mover } of rows.current.values()) {
      mover?.place(HOME);
      mover?.travel(HOME, 0, 'enter'); // React Native only looks for touches at the new place after an animation
    }
  });

  function rowOf(item: Item): Row {
    const key = keyOf(item);
    const row = rows.current.get(key) ?? { mover: null, height: 0 };
    rows.current.set(key, row);
    return row;
  }
  const heights = () => items.map((item) => rowOf(item).height);
  const travel = (item: Item, y: number) =>
    rowOf(item).mover?.travel(at(y), prefersReducedMotion() ? 0 : STEP_MS, 'enter');

  function makeRoom({ from, to }: Drag) {
    const height = heights()[from] ?? 0;
    items.forEach((item, index) => {
      const goesUp = index > from && index <= to;
      const goesDown = index < from && index >= to;
      if (index !== from) travel(item, (goesUp && -height) || (goesDown && height) || 0);
    });
  }

  function follow(item: Item, { nativeEvent }: GestureResponderEvent) {
    const { current } = drag;
    if (!current) return;
    const distance = nativeEvent.pageY - current.start;
    rowOf(item).mover?.place(at(distance));
    const to = placeAfter(heights(), current.from, distance);
    if (to === current.to) return;
    current.to = to;
    makeRoom(current);
  }

  function drop(item: Item) {
    const { current } = drag;
    if (!current) return;
    const { from, to } = current;
    const passed = heights().slice(Math.min(from + 1, to), Math.max(from, to + 1));
    travel(item, Math.sign(to - from) * passed.reduce((sum, height) => sum + height, 0));
    setTimeout(() => {
      drag.current = undefined;
      setLifted(undefined);
      if (to !== from) onSorted(moveItem(items, from, to));
    }, STEP_MS);
  }

  return {
    /** The key of the row that is being dragged. */
    lifted,
    rowProps: (item: Item) => ({
      handle(mover: MovableHandle | null) {
        rowOf(item).mover = mover;
      },
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        rowOf(item).height = nativeEvent.layout.height;
      },
    }),
    handleProps: (item: Item) => ({
      onStartShouldSetResponder: () => drag.current === undefined,
      onResponderGrant({ nativeEvent }: GestureResponderEvent) {
        const from = items.indexOf(item);
        drag.current = { from, to: from, start: nativeEvent.pageY };
        hasOffsets.current = true;
        setLifted(keyOf(item));
        return true; // from here on, nothing around the row scrolls
      },
      onResponderMove: (event: GestureResponderEvent) => follow(item, event),
      onResponderTerminationRequest: () => false,
      onResponderRelease: () => drop(item),
      onResponderTerminate: () => drop(item),
    }),
  };
}
