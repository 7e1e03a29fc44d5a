import type { MapMarker } from './MapView.types';
import { type FlatPoint, flatten, worldSize } from './mercator';

/** Points between two markers that a finger can tell apart. */
const ROOM = 40;

/** A marker, or several that would lie on each other. */
export type PlacedMarker = FlatPoint & { marker: MapMarker; count: number };

/**
 * Joins the markers that stand too close at this zoom. One that can't be pressed is left out where it has no room of its
 * own. The same markers are always joined alike, so that none flickers while the map moves.
 */
export function spreadMarkers(markers: readonly MapMarker[], zoom: number): PlacedMarker[] {
  const room = ROOM / worldSize(zoom);
  const placed: PlacedMarker[] = [];
  const ranked = [...markers].sort(
    (one, other) => Number(!one.onPress) - Number(!other.onPress) || other.latitude - one.latitude,
  );
  for (const marker of ranked) {
    const point = flatten(marker);
    const near = placed.find(({ x, y }) => Math.hypot(x - point.x, y - point.y) < room);
    if (!near) placed.push({ ...point, marker, count: 1 });
    else if (marker.onPress) near.count += 1;
  }
  // The southern ones stand in front.
  return placed.sort((one, other) => one.y - other.y);
}
