import { cities } from './cities';
import type { Size } from './MapView.types';
import { type FlatPoint, type FlatView, flatten, worldSize } from './mercator';

/** Beyond this zoom level no names show, because a city is larger than the map. */
const NAMES_UNTIL = 12;
const LETTER = 7;
const LINE = 20;

/** Returns the cities to name, in points from the map's centre. Where two names overlap, the larger city wins. */
export function namesInSight(view: FlatView, { width, height }: Size): (FlatPoint & { name: string })[] {
  if (view.zoom > NAMES_UNTIL) return [];
  const world = worldSize(view.zoom);
  const shown: (FlatPoint & { name: string })[] = [];
  for (const [name, latitude, longitude] of cities) {
    const place = flatten({ latitude, longitude });
    const [x, y] = [(place.x - view.x) * world, (place.y - view.y) * world];
    const hasRoom = shown.every(
      (other) =>
        Math.abs(other.y - y) > LINE ||
        Math.abs(other.x - x) > ((other.name.length + name.length) / 2 + 1) * LETTER,
    );
    if (hasRoom && Math.abs(x) < width / 2 && Math.abs(y) < height / 2) shown.push({ name, x, y });
  }
  return shown;
}
