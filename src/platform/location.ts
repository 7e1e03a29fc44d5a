import * as Location from 'expo-location';

export type Position = { latitude: number; longitude: number };

const positionOf = ({ coords: { latitude, longitude } }: Location.LocationObject): Position => ({
  latitude,
  longitude,
});

/** Asks the customer for permission, unless they have answered before. */
export const requestPermission = (): Promise<boolean> =>
  Location.requestForegroundPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/** Returns the phone's position; `undefined` if it is unknown or not allowed. */
export const getPosition = (): Promise<Position | undefined> =>
  Location.getCurrentPositionAsync().then(positionOf, () => undefined);

/** Calls `listener` with the phone's position, now and after each move, or `onFailed`, as when location is off. */
export function watchPosition(listener: (position: Position) => void, onFailed: () => void): () => void {
  const options = { accuracy: Location.Accuracy.High, distanceInterval: 10 };
  const watch = Location.watchPositionAsync(options, (location) => {
    if (!stopped) listener(positionOf(location));
  });
  let stopped = false;
  watch.catch(() => {
    if (!stopped) onFailed();
  });
  return () => {
    stopped = true;
    watch.then(
      (subscription) => subscription.remove(),
      () => undefined,
    );
  };
}
