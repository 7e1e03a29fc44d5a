import type { MapRegion } from './MapView.types';

/** The map searches again once the old centre is outside this central share of the new region. */
const CORE = 0.9;
const ZOOM_CHANGE = 0.2;

/** Whether a map has moved or zoomed so far since the last search that it must search again. */
export function shouldRefetchRegion(newRegion: MapRegion, oldRegion: MapRegion): boolean {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = newRegion;
  const isInside =
    Math.abs(oldRegion.latitude - latitude) <= (latitudeDelta * CORE) / 2 &&
    Math.abs(oldRegion.longitude - longitude) <= (longitudeDelta * CORE) / 2;
  return !isInside || Math.abs(longitudeDelta - oldRegion.longitudeDelta) / longitudeDelta > ZOOM_CHANGE;
}
