import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ViewInstance } from 'react-native';

import type { Wheel } from './useWheel';

/** How far a wheel turns for one zoom level. `PINCH_STEP` is the same for a pinch on a touchpad. */
const STEP = 300;
const PINCH_STEP = 60;

/** Calls `onWheel` when a wheel turns over a view, with the zoom levels and the place from the view's centre. */
export function useWheel(host: RefObject<ViewInstance | null>, onWheel: Wheel): void {
  const turn = useEffectEvent((event: WheelEvent) => {
    event.preventDefault(); // otherwise the browser zooms the page
    const { left, top, width, height } = (event.currentTarget as HTMLElement).getBoundingClientRect();
    const lines = event.deltaMode === WheelEvent.DOM_DELTA_LINE ? 20 : 1;
    onWheel((-event.deltaY * lines) / (event.ctrlKey ? PINCH_STEP : STEP), {
      x: event.clientX - left - width / 2,
      y: event.clientY - top - height / 2,
    });
  });
  useEffect(() => {
    const view = host.current as unknown as HTMLElement;
    const listener = (event: WheelEvent) => turn(event);
    view.addEventListener('wheel', listener, { passive: false });
    return () => view.removeEventListener('wheel', listener);
  }, [host]);
}
