import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/theme/Colors';

import type { PictogramShapesProps } from './PictogramShapes.types';

/** Draws the shapes of a pictogram. */
export function PictogramShapes({ box = '0 0 256 256', shapes, tint, label, ...rest }: PictogramShapesProps) {
  return (
    <Svg {...rest} viewBox={box} fill={tint} accessible={Boolean(label)} accessibilityLabel={label}>
      {shapes.map(({ d, color, opacity }) => (
        <Path key={d} d={d} fill={color ? Colors[color] : tint} opacity={opacity} />
      ))}
    </Svg>
  );
}
