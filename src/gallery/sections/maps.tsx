import { useState } from 'react';

import { MapView } from '@/components/maps/MapView';
import type { MapMarker } from '@/components/maps/MapView.types';
import { noop } from '@/utils/noop';

const start = { latitude: -34.6037, longitude: -58.3816, zoom: 14.4 };

const markers: MapMarker[] = Array.from({ length: 24 }, (_, index) => ({
  latitude: start.latitude + ((index * 7) % 24) * 0.0021 - 0.02,
  longitude: start.longitude + ((index * 11) % 24) * 0.0019 - 0.02,
  picture: index % 4 ? 'banelco_marker' : 'empty',
  name: `Cajero ${index}`,
  onPress: index % 4 ? noop : undefined,
}));

/** A map. `&tiles=…` sets the URL of the tile server to try. */
export default function Section() {
  const [tiles] = useState(() => new URLSearchParams(window.location.search).get('tiles') ?? undefined);
  return <MapView start={start} markers={markers} {...(tiles && { tiles })} />;
}
