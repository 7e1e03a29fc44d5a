import { distanceInMetres } from './distanceInMetres';
import type { MapRegion } from './MapView.types';

/** How far it is from the middle of a map to its corner, in whole kilometres, the last one begun. */
export function searchRadius({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): number {
  const corner = { latitude: latitude - latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 };
  return Math.ceil(distanceInMetres({ latitude, longitude }, corner) / 1000);
}
