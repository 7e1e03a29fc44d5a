import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { type SelectorHandle, SelectorModal } from '@/components/modals/SelectorModal';
import { TextView } from '@/components/texts/TextView';
import { MAP_TILES_CREDIT, MAP_TILES_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { clipped } from './clipped';
import { CLOSEST, createMapMover, sceneOf, viewOf } from './createMapMover';
import { SHORES_UNTIL } from './DrawnGround';
import { MapButton } from './MapButton';
import { MapGround } from './MapGround';
import { MapMarkers } from './MapMarkers';
import { MapNotice } from './MapNotice';
import { MapScale } from './MapScale';
import type { MapCamera, MapMarker, MapRegion, Size } from './MapView.types';
import { type PlacedMarkers, spreadMarkers } from './spreadMarkers';
import { steerByKey } from './steerByKey';
import { UserDot } from './UserDot';
import { useMapTouch } from './useMapTouch';
import { useUserPosition } from './useUserPosition';
import { useWheel } from './useWheel';

/** Zoom level at which a few blocks are visible. */
const NEAR = 15;
/** Shown to customers who don't share their position, because most customers live there. */
const BUENOS_AIRES: MapCamera = { latitude: -34.6037, longitude: -58.3816, zoom: 12 };

type Props = {
  /** Shown until the customer's position is known. */
  start: MapCamera;
  markers?: readonly MapMarker[];
  /** Width and height of a marker. */
  markerSize?: number;
  /** Called with the visible region, at first and whenever the map has come to rest. */
  onRest?: (region: MapRegion) => void;
  /** Called once with the customer's position. The map moves there by itself. */
  onLocate?: (position: Position) => void;
  /** A message that says why the map is empty. */
  notice?: string | undefined;
  /** URL of a tile, with the placeholders {z}, {x} and {y}. If empty, a map without streets is drawn. */
  tiles?: string;
  /** Shown over the map. */
  children?: ReactNode;
};

/** A map that fingers, mouse, wheel and keyboard can move and zoom. */
export function MapView({
  start,
  markers = [],
  markerSize = 45,
  onRest = noop,
  onLocate = noop,
  notice,
  tiles = MAP_TILES_URL,
  children,
}: Props) {
  const [first] = useState(() => viewOf(start));
  const [scene, setScene] = useState(() => sceneOf(first));
  const [window, setWindow] = useState<Size>({ width: 0, height: 0 });
  const rest = useRef(onRest);
  useEffect(() => {
    rest.current = onRest;
  });
  const [mover] = useState(() =>
    createMapMover(scene, { draw: setScene, onRest: (region) => rest.current(region) }),
  );
  useEffect(() => mover.stop, [mover]);
  // React skips styles that equal the last ones it has sent, although the finger has moved the views since. Setting a
  // value again sends the styles of the new scene.
  useLayoutEffect(() => scene.scale.stopAnimation((scale) => scene.scale.setValue(scale)), [scene]);
  const { host, handlers, hasJustDragged } = useMapTouch(mover);
  useWheel(host, mover.zoomBy);

  const selector = useRef<SelectorHandle>(null);
  async function openSeveral({ x, y, markers: several }: PlacedMarkers) {
    if (spreadMarkers(several, CLOSEST).length > 1) return mover.travel({ x, y, zoom: scene.view.zoom + 2 });
    const options = several.map(({ name, onPress }) => ({ title: name, onPress }));
    const title = getText('maps.several', { count: several.length });
    const chosen = await selector.current?.select(title, options).catch(noop);
    chosen?.onPress?.();
  }

  const lookAt = (camera: MapCamera) => mover.travel(viewOf(camera));
  const user = useUserPosition({
    onFirst(position) {
      onLocate(position);
      lookAt({ ...position, zoom: NEAR });
    },
    onRefused: () => mover.view() === first && lookAt(BUENOS_AIRES),
  });

  const isSea = !tiles && scene.view.zoom < SHORES_UNTIL;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        setWindow(layout);
        mover.resize(layout);
      }}
      style={[styles.map, { backgroundColor: isSea ? Colors.successBlue : Colors.gray9 }]}
    >
      <View
        ref={host}
        {...handlers}
        role="application"
        aria-label={getText('maps.map')}
        tabIndex={0}
        onKeyDown={({ nativeEvent }) => steerByKey(mover, nativeEvent.key)}
        style={styles.touched}
      >
        <Animated.View
          pointerEvents="box-none"
          style={[
            StyleSheet.absoluteFill,
            { transform: [...scene.shift.getTranslateTransform(), { scale: scene.scale }] },
          ]}
        >
          <MapGround view={scene.view} window={window} tiles={tiles} userPosition={user.position} />
          {user.position ? <UserDot scene={scene} window={window} position={user.position} /> : null}
          <MapMarkers
            scene={scene}
            window={window}
            markers={markers}
            isHeld={hasJustDragged}
            side={markerSize}
            onPressSeveral={(place) => void openSeveral(place)}
          />
        </Animated.View>
      </View>

      <View pointerEvents="box-none" style={styles.over}>
        {notice ? <MapNotice text={notice} /> : null}
        {user.isRefused && !notice ? (
          <MapNotice
            text={getText('maps.noPosition')}
            action={{ label: getText('maps.allowPosition'), onPress: user.askAgain }}
          />
        ) : null}
        <View pointerEvents="box-none" style={styles.tools}>
          <View pointerEvents="none">
            <MapScale view={scene.view} />
            {tiles && MAP_TILES_CREDIT ? (
              <TextView size={FontSizes.ten} color={Colors.newGray} text={MAP_TILES_CREDIT} />
            ) : null}
          </View>
          <View style={styles.buttons}>
            <MapButton
              name={getText('maps.myPosition')}
              onPress={() =>
                user.position ? lookAt({ ...user.position, zoom: NEAR }) : void user.askAgain()
              }
            >
              <AppPicture name="gps" tintColor={Colors.dodgerBlue} />
            </MapButton>
            <MapButton name={getText('maps.closer')} onPress={() => mover.zoomBy(1)}>
              <Zivu name="icAdd" size={24} color={Colors.mineShaft} />
            </MapButton>
            <MapButton name={getText('maps.farther')} onPress={() => mover.zoomBy(-1)}>
              <Zivu name="icRemove" size={24} color={Colors.mineShaft} />
            </MapButton>
          </View>
        </View>
      </View>
      {children}
      <SelectorModal selectorHeader ref={selector} />
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, ...clipped },
  /** Without this, a browser would scroll or zoom the page under the finger. */
  touched: { flex: 1, touchAction: 'none', userSelect: 'none' } as ViewStyle,
  over: { position: 'absolute', top: 0, left: 0, right: 0, gap: 8, padding: 16 },
  tools: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  buttons: { gap: 8 },
});
