import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ViewInstance } from 'react-native';

import type { Wheel } from './useWheel';

/** How far a wheel turns for one step of zoom; a touchpad that is pinched turns it less. */
const STEP = 300;
const PINCH_STEP = 60;

/** Tells how far a wheel was turned over a view, and where, seen from its middle. */
export function useWheel(host: RefObject<ViewInstance | null>, onWheel: Wheel): void {
  const turn = useEffectEvent((event: WheelEvent) => {
    event.preventDefault(); // or the browser would zoom the page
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
