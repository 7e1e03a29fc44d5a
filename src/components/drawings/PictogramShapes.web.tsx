import { Colors } from '@/theme/Colors';

import type { PictogramShapesProps } from './PictogramShapes.types';

const look = { flexShrink: 0 };

/** Draws the shapes as plain SVG elements. Lists have so many that every component in between costs time. */
export function PictogramShapes({
  box = '0 0 256 256',
  shapes,
  tint,
  label,
  testID,
  width,
  height,
}: PictogramShapesProps) {
  return (
    <svg
      width={width}
      height={height}
      viewBox={box}
      fill={tint}
      style={look}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      data-testid={testID}
    >
      {shapes.map(({ d, color, opacity }) => (
        <path key={d} d={d} fill={color && Colors[color]} opacity={opacity} />
      ))}
    </svg>
  );
}
