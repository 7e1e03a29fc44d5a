import { type RefObject, useLayoutEffect } from 'react';
import type { ViewProps } from 'react-native';

import type { Cell } from './useReadingOrder';

/** A list that hasn't moved for this long is at rest. */
const REST_MS = 100;

/** The lists whose rows will be put in order. */
const waiting = new WeakSet<Element>();

const indexOf = (row: Element) => Number((row as HTMLElement).dataset.index);

/** Moves rows within the document. One with the focus stays where it is, since moving would take it away. */
function sort(list: Element): void {
  const rows = [...list.children].sort((one, other) => indexOf(one) - indexOf(other));
  if (rows.length === 0) return;
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const fixed = focused < 0 ? Math.floor(rows.length / 2) : focused;
  rows.slice(fixed).reduce((last, row) => {
    if (last.nextSibling !== row) last.after(row);
    return row;
  });
  rows.slice(0, fixed + 1).reduceRight((next, row) => {
    if (next.previousSibling !== row) next.before(row);
    return row;
  });
}

/** Waits until the list is at rest, so that scrolling stays smooth. */
function sortAtRest(list: Element, lastTop?: number): void {
  const { top } = list.getBoundingClientRect();
  // While a mouse button is down, moving the row under it would swallow the click.
  if (top !== lastTop || list.matches(':active')) {
    setTimeout(sortAtRest, REST_MS, list, top);
    return;
  }
  waiting.delete(list);
  sort(list);
}

/**
 * Keeps the rows of a list in the document's order, which Tab and screen readers follow. The library reuses rows that
 * have left the screen, and those stay at their old place in the document.
 */
export function useReadingOrder({ ref, index }: Cell): ViewProps {
  const list = () => (ref as RefObject<Element | null>).current?.parentElement;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new index means that the row was reused
  useLayoutEffect(() => {
    const element = list();
    if (!element || waiting.has(element)) return;
    waiting.add(element);
    setTimeout(sortAtRest, REST_MS, element);
  }, [index]);
  return {
    dataSet: { index },
    onKeyDownCapture({ key }: KeyboardEvent) {
      const element = list();
      if (key === 'Tab' && element) sort(element);
    },
  } as object;
}
