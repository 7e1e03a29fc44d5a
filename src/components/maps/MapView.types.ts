import type { Position } from '@/platform/location';
import type { PictureName } from '@/theme/drawings/DrawingName';

/** The centre of a map, and its zoom level. Each level shows everything twice as large. */
export type MapCamera = Position & { zoom: number };

/** The area that a map shows: its centre, and how many degrees it spans. */
export type MapRegion = Position & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = Position & {
  /** One of the app's pictures, whose lower tip marks the position. */
  picture: PictureName;
  /** The marker's name for screen readers. */
  name: string;
  /** Without it, the marker can't be pressed, and is left out where it would overlap another one. */
  onPress?: (() => void) | undefined;
};

export type Size = { width: number; height: number };
