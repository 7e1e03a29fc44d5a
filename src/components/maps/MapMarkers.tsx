import { Animated, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { getText } from '@/i18n/getText';

import { type MapScene, SPARE } from './createMapMover';
import type { MapMarker, Size } from './MapView.types';
import { MarkerFace } from './MarkerFace';
import { worldSize } from './mercator';
import { type PlacedMarker, spreadMarkers } from './spreadMarkers';

const SIDE = 45;

type Props = {
  scene: MapScene;
  window: Size;
  markers: readonly MapMarker[];
  /** Returns whether a press is only the end of dragging the map. */
  isHeld: () => boolean;
  /** Called when a group of overlapping markers is pressed, to zoom in on them. */
  onPressSeveral: (place: PlacedMarker) => void;
};

export function MapMarkers({ scene, window, markers, isHeld, onPressSeveral }: Props) {
  const { view, unscale } = scene;
  const world = worldSize(view.zoom);

  function press(placed: PlacedMarker) {
    if (isHeld()) return;
    if (placed.count > 1) onPressSeveral(placed);
    else placed.marker.onPress?.();
  }

  return spreadMarkers(markers, view.zoom).map((placed) => {
    const { marker, count } = placed;
    const [x, y] = [(placed.x - view.x) * world, (placed.y - view.y) * world];
    const isWithin = (share: number) =>
      Math.abs(x) < window.width * share && Math.abs(y) < window.height * share;
    if (!isWithin(0.5 + SPARE)) return null;
    const place = { left: window.width / 2 + x - SIDE / 2, top: window.height / 2 + y - SIDE };
    const face = <MarkerFace picture={marker.picture} size={SIDE} count={count} />;
    return (
      <Animated.View
        key={marker.key}
        pointerEvents="box-none"
        style={[styles.marker, place, { transform: [{ scale: unscale }] }]}
      >
        {marker.onPress && isWithin(0.5) ? (
          <Touchable
            // Only markers fully in view take the focus: for others, a browser would scroll the page.
            focusable={Math.abs(x) < (window.width - SIDE) / 2 && y - SIDE > -window.height / 2}
            accessibilityLabel={count > 1 ? getText('maps.several', { count }) : marker.name}
            onPress={() => press(placed)}
          >
            {face}
          </Touchable>
        ) : (
          <View aria-hidden pointerEvents="none">
            {face}
          </View>
        )}
      </Animated.View>
    );
  });
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', width: SIDE, height: SIDE, transformOrigin: 'bottom' },
});
