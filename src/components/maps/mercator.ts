// The projection that maps are drawn in: worldSize, flatten, unflatten, regionOf, metresPerPoint.
import type { Position } from '@/platform/location';

import type { MapRegion, Size } from './MapView.types';

/** A place on the projected world, which is 1 wide and 1 high, with north at the top. */
export type FlatPoint = { x: number; y: number };

/** The centre and the zoom level of a map, on the projected world. */
export type FlatView = FlatPoint & { zoom: number };

const RADIUS = 6_378_137;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
const toDegrees = (radians: number) => (radians * 180) / Math.PI;

/** Returns the width of the whole world in points, as tile servers define it. */
export const worldSize = (zoom: number): number => 256 * 2 ** zoom;

export const flatten = ({ latitude, longitude }: Position): FlatPoint => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.atanh(Math.sin(toRadians(latitude))) / (2 * Math.PI),
});

export const unflatten = ({ x, y }: FlatPoint): Position => ({
  latitude: toDegrees(Math.asin(Math.tanh((0.5 - y) * 2 * Math.PI))),
  longitude: (x - 0.5) * 360,
});

/** Returns the region that a window of this size shows. */
export function regionOf(view: FlatView, { width, height }: Size): MapRegion {
  const { x, y, zoom } = view;
  const [right, down] = [width / 2 / worldSize(zoom), height / 2 / worldSize(zoom)];
  const northWest = unflatten({ x: x - right, y: y - down });
  const southEast = unflatten({ x: x + right, y: y + down });
  return {
    ...unflatten(view),
    latitudeDelta: northWest.latitude - southEast.latitude,
    longitudeDelta: southEast.longitude - northWest.longitude,
  };
}

export const metresPerPoint = ({ y, zoom }: FlatView): number =>
  (2 * Math.PI * RADIUS * Math.cos(toRadians(unflatten({ x: 0, y }).latitude))) / worldSize(zoom);
