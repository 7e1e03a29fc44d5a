import { MAP_PAGE } from '@/constants/config';
import type { Position } from '@/platform/location';
import { openUrl } from '@/platform/open';

/** Opens a map of the streets around a place, outside the app. */
export const showInMaps = ({ latitude, longitude }: Position) =>
  void openUrl(`${MAP_PAGE}?q=${encodeURIComponent(`${latitude},${longitude}`)}`);
