import { StyleSheet, View } from 'react-native';

import type { Position } from '@/platform/location';

import { SPARE } from './createMapMover';
import { DrawnGround } from './DrawnGround';
import { MapTiles } from './MapTiles';
import type { Size } from './MapView.types';
import type { FlatView } from './mercator';

type Props = { view: FlatView; window: Size; tiles: string; userPosition: Position | undefined };

/** The map under the markers. Where a tile server's pictures are missing, the drawn map shows. */
export function MapGround({ view, window, tiles, userPosition }: Props) {
  const size = { width: window.width * (1 + 2 * SPARE), height: window.height * (1 + 2 * SPARE) };
  const place = { left: -window.width * SPARE, top: -window.height * SPARE };
  return (
    <View aria-hidden pointerEvents="none" style={[styles.ground, place, size]}>
      <DrawnGround view={view} size={size} plain={tiles !== ''} userPosition={userPosition} />
      {tiles ? <MapTiles view={view} size={size} address={tiles} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { position: 'absolute' } });
