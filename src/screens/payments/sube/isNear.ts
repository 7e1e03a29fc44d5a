import type { Position } from '@/platform/location';

/** How far from the map's centre machines are shown, in degrees. */
const REACH = 0.05;

const isWithin = (place: number, middle: number) => place >= middle - REACH && place < middle + REACH;

/** Returns a filter for the machines that are near enough to the map's centre to be shown. */
export const isNear =
  (centre: Position) =>
  ({ latitude, longitude }: Position): boolean =>
    isWithin(latitude, centre.latitude) && isWithin(longitude, centre.longitude);
