import type { Position } from '@/platform/location';
import type { PictureName } from '@/theme/drawings/DrawingName';

/** Where a map looks: its middle, and how close. One step of zoom shows everything twice as large. */
export type MapCamera = Position & { zoom: number };

/** What a map shows: its middle, and how many degrees it spans. */
export type MapRegion = Position & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = Position & {
  key: string;
  /** One of the app's pictures; its tip is at the place. */
  picture: PictureName;
  /** What a screen reader says. */
  name: string;
  /** A marker without it stands back behind those that can be pressed. */
  onPress?: (() => void) | undefined;
};

export type Size = { width: number; height: number };
