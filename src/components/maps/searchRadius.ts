import { distanceInMetres } from './distanceInMetres';
import type { MapRegion } from './MapView.types';

/** Returns the distance from a map's centre to its corner, in kilometres, rounded up. */
export function searchRadius({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): number {
  const corner = { latitude: latitude - latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 };
  return Math.ceil(distanceInMetres({ latitude, longitude }, corner) / 1000);
}
