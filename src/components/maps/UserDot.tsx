import { Animated, StyleSheet, View } from 'react-native';

import type { Position } from '@/platform/location';
import { Colors } from '@/theme/Colors';

import type { MapScene } from './createMapMover';
import type { Size } from './MapView.types';
import { flatten, worldSize } from './mercator';

type Props = { scene: MapScene; window: Size; position: Position };

/** A dot at the customer's position. */
export function UserDot({ scene: { view, unscale }, window, position }: Props) {
  const world = worldSize(view.zoom);
  const { x, y } = flatten(position);
  const place = {
    left: window.width / 2 + (x - view.x) * world - 20,
    top: window.height / 2 + (y - view.y) * world - 20,
  };
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[styles.halo, place, { transform: [{ scale: unscale }] }]}
    >
      <View style={styles.dot} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  halo: {
    position: 'absolute',
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(66, 98, 255, 0.2)',
  },
  dot: {
    width: 18,
    height: 18,
    borderWidth: 3,
    borderColor: Colors.white,
    borderRadius: 9,
    backgroundColor: Colors.dodgerBlue,
  },
});
