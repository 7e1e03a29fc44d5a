import * as Location from 'expo-location';

export type Position = { latitude: number; longitude: number };

const positionOf = ({ coords: { latitude, longitude } }: Location.LocationObject): Position => ({
  latitude,
  longitude,
});

/** Asks the customer, unless they have answered before. */
export const requestPermission = (): Promise<boolean> =>
  Location.requestForegroundPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/** Where the phone is, or nothing when it can't or may not tell. */
export const getPosition = (): Promise<Position | undefined> =>
  Location.getCurrentPositionAsync().then(positionOf, () => undefined);

/** Tells where the phone is, now and whenever it has moved, or that it can't: its location may be switched off. */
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
