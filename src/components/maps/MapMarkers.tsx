import { Animated, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { getText } from '@/i18n/getText';

import { type MapScene, SPARE } from './createMapMover';
import type { MapMarker, Size } from './MapView.types';
import { MarkerFace } from './MarkerFace';
import { worldSize } from './mercator';
import { type PlacedMarkers, spreadMarkers } from './spreadMarkers';

type Props = {
  scene: MapScene;
  window: Size;
  markers: readonly MapMarker[];
  /** Width and height of a marker. */
  side: number;
  /** Returns whether a press is only the end of dragging the map. */
  isHeld: () => boolean;
  /** Called when a group of overlapping markers is pressed. */
  onPressSeveral: (place: PlacedMarkers) => void;
};

export function MapMarkers({ scene, window, markers, side, isHeld, onPressSeveral }: Props) {
  const { view, unscale } = scene;
  const world = worldSize(view.zoom);

  function press(placed: PlacedMarkers) {
    if (isHeld()) return;
    if (placed.markers.length > 1) onPressSeveral(placed);
    else placed.markers[0].onPress?.();
  }

  return spreadMarkers(markers, view.zoom).map((placed) => {
    const [marker] = placed.markers;
    const count = placed.markers.length;
    const [x, y] = [(placed.x - view.x) * world, (placed.y - view.y) * world];
    const isWithin = (share: number) =>
      Math.abs(x) < window.width * share && Math.abs(y) < window.height * share;
    if (!isWithin(0.5 + SPARE)) return null;
    const place = { left: window.width / 2 + x - side / 2, top: window.height / 2 + y - side };
    const face = <MarkerFace picture={marker.picture} size={side} count={count} />;
    return (
      <Animated.View
        key={`${marker.latitude},${marker.longitude}`}
        pointerEvents="box-none"
        style={[styles.marker, place, { width: side, height: side, transform: [{ scale: unscale }] }]}
      >
        {marker.onPress && isWithin(0.5) ? (
          <Touchable
            // Only markers fully in view take the focus: for others, a browser would scroll the page.
            focusable={Math.abs(x) < (window.width - side) / 2 && y - side > -window.height / 2}
            accessibilityLabel={count > 1 ? getText('maps.several', { count }) : marker.name}
            hitSlop={Math.max(0, (44 - side) / 2)}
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
  marker: { position: 'absolute', transformOrigin: 'bottom' },
});
