import type { MapMarker } from './MapView.types';
import { type FlatPoint, flatten, worldSize } from './mercator';

/** Minimum distance between two markers, in points, so that a finger can tell them apart. */
const ROOM = 40;

/** The markers of one place: a single one, or several that would overlap. */
export type PlacedMarkers = FlatPoint & { markers: [MapMarker, ...MapMarker[]] };

/**
 * Groups markers that are too close at this zoom level. One that can't be pressed is left out instead. The groups don't
 * depend on the map's position, so that nothing flickers while it moves.
 */
export function spreadMarkers(markers: readonly MapMarker[], zoom: number): PlacedMarkers[] {
  const room = ROOM / worldSize(zoom);
  const placed: PlacedMarkers[] = [];
  const ranked = [...markers].sort(
    (one, other) => Number(!one.onPress) - Number(!other.onPress) || other.latitude - one.latitude,
  );
  for (const marker of ranked) {
    const point = flatten(marker);
    const near = placed.find(({ x, y }) => Math.hypot(x - point.x, y - point.y) < room);
    if (!near) placed.push({ ...point, markers: [marker] });
    else if (marker.onPress) near.markers.push(marker);
  }
  // Markers further south are drawn in front.
  return placed.sort((one, other) => one.y - other.y);
}
