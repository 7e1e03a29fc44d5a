import Svg, { Circle, G, Path, Text } from 'react-native-svg';

import { Font } from '@/constants/Font';
import type { Position } from '@/platform/location';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { gridPath } from './gridPath';
import { land } from './land';
import type { Size } from './MapView.types';
import { type FlatView, flatten, metresPerPoint, worldSize } from './mercator';
import { namesInSight } from './namesInSight';
import { roundDistance } from './roundDistance';
import { writtenDistance } from './writtenDistance';

/** From this zoom level on, the coastline is too coarse to draw, and everything is land. */
export const SHORES_UNTIL = 7.5;
const LAND_SIZE = 65_536;
/** Approximate distance from the customer to the first ring, in points. */
const FIRST_RING = 130;
/** How far below its city a name is drawn, since markers stand above. */
const BELOW = 14;

type Props = {
  view: FlatView;
  size: Size;
  /** Whether to draw only a grid, because a tile server's pictures lie on top. */
  plain: boolean;
  userPosition: Position | undefined;
};

/** A simple map without streets: the coastline, the large cities, and rings for the distance from the customer. */
export function DrawnGround({ view, size, plain, userPosition }: Props) {
  const world = worldSize(view.zoom);
  const box = `${-size.width / 2} ${-size.height / 2} ${size.width} ${size.height}`;
  if (plain) {
    return (
      <Svg {...size} viewBox={box}>
        <Path d={gridPath(view, size)} stroke={Colors.white} strokeWidth={2} />
      </Svg>
    );
  }

  const user = userPosition && flatten(userPosition);
  const centre = user && { x: (user.x - view.x) * world, y: (user.y - view.y) * world };
  const scale = metresPerPoint(view);
  const ring = roundDistance(FIRST_RING * scale);
  return (
    <Svg {...size} viewBox={box}>
      {view.zoom < SHORES_UNTIL ? (
        <G
          transform={`translate(${-view.x * world} ${-view.y * world}) scale(${world / LAND_SIZE})`}
          fill={Colors.gray9}
        >
          <Path d={land} />
        </G>
      ) : (
        <Path d={gridPath(view, size)} stroke={Colors.white} strokeWidth={2} />
      )}
      {centre && view.zoom >= SHORES_UNTIL
        ? [1, 2, 4].map((times) => (
            <G key={times}>
              <Circle
                cx={centre.x}
                cy={centre.y}
                r={(ring * times) / scale}
                fill="none"
                stroke={Colors.dodgerBlue}
                strokeOpacity={0.25}
              />
              <Text
                x={centre.x}
                y={centre.y - (ring * times) / scale - 6}
                textAnchor="middle"
                fontFamily={Font.medium}
                fontSize={FontSizes.eleven}
                fill={Colors.brandBlue}
              >
                {writtenDistance(ring * times)}
              </Text>
            </G>
          ))
        : null}
      {namesInSight(view, size).map(({ name, x, y }) => (
        <Text
          key={name}
          x={x}
          y={y + BELOW}
          textAnchor="middle"
          fontFamily={Font.medium}
          fontSize={FontSizes.fontMin}
          fill={Colors.newGray}
        >
          {name}
        </Text>
      ))}
    </Svg>
  );
}
