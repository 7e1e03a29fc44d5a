// Turns the movement of fingers into that of a map: holdOf, dragged.
import { type FlatPoint, type FlatView, worldSize } from './mercator';

type Touch = { pageX: number; pageY: number };

/** The point between one or two fingers on the screen, and how far apart they are. */
export type Hold = FlatPoint & { fingers: number; spread: number };

export function holdOf(touches: readonly Touch[]): Hold | undefined {
  const [first, second = first] = touches;
  if (!first || !second) return undefined;
  return {
    fingers: Math.min(2, touches.length),
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

/** Returns the view after the fingers have moved: each finger stays on the place that it touched. */
export function dragged(start: FlatView, from: Hold, to: Hold, middle: FlatPoint): FlatView {
  const zoom = start.zoom + (from.spread > 0 && to.spread > 0 ? Math.log2(to.spread / from.spread) : 0);
  const [before, after] = [worldSize(start.zoom), worldSize(zoom)];
  return {
    x: start.x + (from.x - middle.x) / before - (to.x - middle.x) / after,
    y: start.y + (from.y - middle.y) / before - (to.y - middle.y) / after,
    zoom,
  };
}
