import type { MapMarker } from './MapView.types';
import { type FlatPoint, flatten, worldSize } from './mercator';

/** Minimum distance between two markers, in points, so that a finger can tell them apart. */
const ROOM = 40;

/** The markers of one place: a single one, or several that would overlap. */
export type PlacedMarkers = FlatPoint & { markers: [MapMarker, ...MapMarker[]] };

const AROUND = [-1, 0, 1].flatMap((right) => [-1, 0, 1].map((down) => [right, down] as const));

/**
 * Groups markers that are too close at this zoom level. One that can't be pressed is left out instead. The groups don't
 * depend on the map's position, so that nothing flickers while it moves.
 */
export function spreadMarkers(markers: readonly MapMarker[], zoom: number): PlacedMarkers[] {
  const room = ROOM / worldSize(zoom);
  const placed: PlacedMarkers[] = [];
  // The groups by square cells: those within reach lie in a point's own cell or beside it. Comparing each marker with all
  // groups would freeze the map for seconds with the machines of a whole country.
  const cells = new Map<string, number[]>();
  const ranked = [...markers].sort(
    (one, other) => Number(!one.onPress) - Number(!other.onPress) || other.latitude - one.latitude,
  );
  for (const marker of ranked) {
    const point = flatten(marker);
    const [column, row] = [Math.floor(point.x / room), Math.floor(point.y / room)];
    const near = AROUND.flatMap(([right, down]) => cells.get(`${column + right},${row + down}`) ?? [])
      .sort((one, other) => one - other) // the group that was placed first
      .map((index) => placed[index])
      .find((place) => place && Math.hypot(place.x - point.x, place.y - point.y) < room);
    if (near) {
      if (marker.onPress) near.markers.push(marker);
      continue;
    }
    const cell = `${column},${row}`;
    cells.set(cell, [...(cells.get(cell) ?? []), placed.length]);
    placed.push({ ...point, markers: [marker] });
  }
  // Markers further south are drawn in front.
  return placed.sort((one, other) => one.y - other.y);
}
