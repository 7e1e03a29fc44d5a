import type { Size } from './MapView.types';
import { type FlatView, worldSize } from './mercator';

/** Minimum distance between two lines, in points. The maximum is twice as much. */
const LEAST = 64;

/** Returns the SVG path of a grid that moves with the map, like blocks of houses seen from above. */
export function gridPath({ x, y, zoom }: FlatView, { width, height }: Size): string {
  const world = worldSize(zoom);
  const step = LEAST * 2 ** (zoom - Math.floor(zoom));
  /** Returns where the grid lines cross an axis. `at` is the map's centre on it. */
  function crossings(at: number, length: number) {
    const first = -length / 2 + (step - ((at * world - length / 2) % step));
    return Array.from({ length: Math.ceil(length / step) }, (_, index) => Math.round(first + index * step));
  }
  const down = crossings(x, width).map((place) => `M${place} ${-height / 2}v${height}`);
  const across = crossings(y, height).map((place) => `M${-width / 2} ${place}h${width}`);
  return [...down, ...across].join('');
}
