import { Image, StyleSheet } from 'react-native';

import type { Size } from './MapView.types';
import { type FlatView, worldSize } from './mercator';

const CLOSEST = 18;
/** Tiles overlap by this much, or gaps would show between them. */
const SEAM = 0.5;

type Props = {
  view: FlatView;
  size: Size;
  /** URL of a tile, with the placeholders {z}, {x} and {y}. */
  address: string;
};

const count = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** The map's pictures from a tile server. */
export function MapTiles({ view, size, address }: Props) {
  const z = Math.min(CLOSEST, Math.round(view.zoom));
  const across = 2 ** z;
  const side = worldSize(view.zoom) / across;
  const first = (middle: number, length: number) =>
    Math.max(0, Math.floor(middle * across - length / 2 / side));
  const last = (middle: number, length: number) =>
    Math.min(across - 1, Math.floor(middle * across + length / 2 / side));
  return count(first(view.y, size.height), last(view.y, size.height)).flatMap((y) =>
    count(first(view.x, size.width), last(view.x, size.width)).map((x) => (
      <Image
        key={`${z}/${x}/${y}`}
        source={{ uri: address.replace('{z}', `${z}`).replace('{x}', `${x}`).replace('{y}', `${y}`) }}
        fadeDuration={0}
        style={[
          styles.tile,
          {
            width: side + SEAM,
            height: side + SEAM,
            left: size.width / 2 + x * side - view.x * across * side,
            top: size.height / 2 + y * side - view.y * across * side,
          },
        ]}
      />
    )),
  );
}

const styles = StyleSheet.create({ tile: { position: 'absolute' } });
