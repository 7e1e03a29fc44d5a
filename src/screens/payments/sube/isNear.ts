import type { Position } from '@/platform/location';

/** Degrees to each side of the map's middle. */
const REACH = 0.05;

const isWithin = (place: number, middle: number) => place >= middle - REACH && place < middle + REACH;

/** Whether a machine is so near to where the map looks that it is shown. */
export const isNear =
  (centre: Position) =>
  ({ latitude, longitude }: Position): boolean =>
    isWithin(latitude, centre.latitude) && isWithin(longitude, centre.longitude);
