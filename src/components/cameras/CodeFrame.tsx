import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/theme/Colors';

/** Maximum side of the square. `MARGIN` is the minimum space beside it. */
const SIDE = 280;
const MARGIN = 32;
/** Minimum space above the square, where screens have their buttons. */
const ABOVE = 148;
const CORNER = 16;
const LINE = 4;

/** Length of the line along each side of a corner. */
const ARM = 48;

/** Returns the SVG path of a square with rounded corners. */
const square = (x: number, y: number, side: number, r: number) =>
  `M${x + r} ${y}H${x + side - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + side - r}a${r} ${r} 0 0 1 ${-r} ${r}H${x + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${y + r}a${r} ${r} 0 0 1 ${r} ${-r}Z`;

/** Returns the SVG path of the four corner marks around a square. */
function cornersOf(x: number, y: number, side: number): string {
  const r = CORNER + LINE / 2;
  const [left, top] = [x - LINE / 2, y - LINE / 2];
  const [right, bottom] = [x + side + LINE / 2, y + side + LINE / 2];
  return [
    `M${left} ${top + ARM}V${top + r}a${r} ${r} 0 0 1 ${r} ${-r}H${left + ARM}`,
    `M${right - ARM} ${top}H${right - r}a${r} ${r} 0 0 1 ${r} ${r}V${top + ARM}`,
    `M${right} ${bottom - ARM}V${bottom - r}a${r} ${r} 0 0 1 ${-r} ${r}H${right - ARM}`,
    `M${left + ARM} ${bottom}H${left + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${bottom - ARM}`,
  ].join('');
}

/** Shows where to hold a code: darkens the camera's preview except for a square. `children` stand below the square. */
export function CodeFrame({ children }: { children?: ReactNode }) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const side = Math.max(0, Math.min(SIDE, width - 2 * MARGIN, height * 0.4));
  const x = (width - side) / 2;
  const y = Math.max((height - side) / 3, ABOVE);
  return (
    <View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={StyleSheet.absoluteFill}
    >
      <Svg width={width} height={height}>
        <Path
          d={`M0 0H${width}V${height}H0Z${square(x, y, side, CORNER)}`}
          fill="rgba(7, 18, 61, 0.7)"
          fillRule="evenodd"
        />
        <Path
          d={cornersOf(x, y, side)}
          fill="none"
          stroke={Colors.white}
          strokeWidth={LINE}
          strokeLinecap="round"
        />
      </Svg>
      <View style={[styles.under, { top: y + side + 20 }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ under: { position: 'absolute', left: 16, right: 16 } });
