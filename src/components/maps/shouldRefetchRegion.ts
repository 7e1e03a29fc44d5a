import type { MapRegion } from './MapView.types';

/** Of the new region, what the old middle may lie in. */
const CORE = 0.9;
const ZOOM_CHANGE = 0.2;

/** Whether a map shows so much else than when it was last filled that it must be filled anew. */
export function shouldRefetchRegion(newRegion: MapRegion, oldRegion: MapRegion): boolean {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = newRegion;
  const isInside =
    Math.abs(oldRegion.latitude - latitude) <= (latitudeDelta * CORE) / 2 &&
    Math.abs(oldRegion.longitude - longitude) <= (longitudeDelta * CORE) / 2;
  return !isInside || Math.abs(longitudeDelta - oldRegion.longitudeDelta) / longitudeDelta > ZOOM_CHANGE;
}
