import { distanceInMetres } from './distanceInMetres';
import { dragged } from './fingers';
import type { MapRegion } from './MapView.types';
import { type FlatView, flatten, regionOf, unflatten, worldSize } from './mercator';
import { searchRadius } from './searchRadius';
import { shouldRefetchRegion } from './shouldRefetchRegion';
import { spreadMarkers } from './spreadMarkers';

const obelisk = { latitude: -34.6037, longitude: -58.3816 };

test.each([
  // Reference values for the length of a degree of latitude and of longitude.
  [{ latitude: 0, longitude: 0 }, { latitude: 1, longitude: 0 }, 110_574],
  [{ latitude: 0, longitude: 0 }, { latitude: 0, longitude: 1 }, 111_319],
  [{ latitude: -45, longitude: -66 }, { latitude: -45, longitude: -67 }, 78_846],
  [obelisk, obelisk, 0],
])('the distance from %j to %j is the one on the real earth', (one, other, metres) => {
  expect(Math.abs(distanceInMetres(one, other) - metres)).toBeLessThanOrEqual(2);
});

test.each([
  // metres from the centre to the corner, radius in kilometres
  [1, 1],
  [1000, 1],
  [1001, 2],
  [2400, 3],
  [3000.4, 3],
  [3000.6, 4],
])('a map whose corner is %s m from its centre searches within %s km', (metres, kilometres) => {
  const latitudeDelta = (2 * metres) / 110_574.3;
  expect(searchRadius({ latitude: 0, longitude: -60, latitudeDelta, longitudeDelta: 0 })).toBe(kilometres);
});

const region = (change: Partial<MapRegion> = {}): MapRegion => ({
  ...obelisk,
  latitudeDelta: 1,
  longitudeDelta: 1,
  ...change,
});

test.each([
  ['that hasn’t moved isn’t searched again', region(), region(), false],
  ['that moved by less than 45 % isn’t searched again', region({ latitude: -34.16 }), region(), false],
  ['that moved by more than 45 % is searched again', region({ latitude: -34.15 }), region(), true],
  ['that moved sideways by more than 45 % is searched again', region({ longitude: -58.84 }), region(), true],
  ['that was zoomed in by a fifth isn’t searched again', region(), region({ longitudeDelta: 1.2 }), false],
  ['that was zoomed in by a quarter is searched again', region(), region({ longitudeDelta: 1.25 }), true],
  ['is searched at once', region(), { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 }, true],
])('a map %s', (_, next, last, isAsked) => {
  expect(shouldRefetchRegion(next, last)).toBe(isAsked);
});

test('during a pinch, each finger stays on the place that it touched', () => {
  const start: FlatView = { ...flatten(obelisk), zoom: 14 };
  const middle = { x: 195, y: 400 };
  const end = dragged(
    start,
    { fingers: 2, x: 100, y: 300, spread: 100 },
    { fingers: 2, x: 150, y: 320, spread: 200 },
    middle,
  );
  expect(end.zoom).toBe(15);
  const touched = (view: FlatView, x: number) => view.x + (x - middle.x) / worldSize(view.zoom);
  expect(touched(end, 50)).toBeCloseTo(touched(start, 50), 12); // the left finger, 50 from the middle of both
  expect(touched(end, 250)).toBeCloseTo(touched(start, 150), 12);
});

test('a window spans as many degrees as its tiles, and a place survives the conversion and back', () => {
  const view = { ...flatten(obelisk), zoom: 3 };
  expect(regionOf(view, { width: 256, height: 1 }).longitudeDelta).toBeCloseTo(45);
  expect(unflatten(view).latitude).toBeCloseTo(obelisk.latitude);
});

test('markers that are too close are joined, and those that cannot be pressed are left out', () => {
  const marker = (name: string, east: number, onPress?: () => void) => ({
    latitude: -34,
    longitude: -58 + east,
    picture: 'empty' as const,
    name,
    onPress,
  });
  const press = () => undefined;
  const markers = [
    marker('grey', 0),
    marker('a', 0.001, press),
    marker('b', 0.002, press),
    marker('c', 0.2, press),
  ];
  const seen = (zoom: number) =>
    spreadMarkers(markers, zoom).map((placed) => placed.markers.map(({ name }) => name).join());
  expect(seen(10)).toEqual(['a,b', 'c']);
  expect(seen(18)).toHaveLength(4);
});
