import type { Position } from './location';

const positionOf = ({ coords: { latitude, longitude } }: GeolocationPosition): Position => ({
  latitude,
  longitude,
});

export const getPosition = (): Promise<Position | undefined> =>
  new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(positionOf(position)),
      () => resolve(undefined),
    );
  });

/** Asks the customer for permission: a browser does so when the position is first read. */
export const requestPermission = async (): Promise<boolean> => (await getPosition()) !== undefined;

export function watchPosition(listener: (position: Position) => void, onFailed: () => void): () => void {
  const watch = navigator.geolocation.watchPosition((position) => listener(positionOf(position)), onFailed);
  return () => navigator.geolocation.clearWatch(watch);
}
