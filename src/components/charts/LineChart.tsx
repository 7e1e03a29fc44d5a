import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { stepSideways } from '@/components/selection/stepSideways';
import { useFingerX } from '@/components/selection/useFingerX';
import { Colors } from '@/theme/Colors';

import { ChartLabels } from './ChartLabels';
import type { ChartPoint } from './ChartPoint';
import { ChartTicks } from './ChartTicks';
import { chartCurve } from './chartCurve';
import { chartScale } from './chartScale';

type Props = {
  /** What the chart shows, for screen readers. */
  accessibilityLabel: string;
  /** From left to right. */
  points: ChartPoint[];
  /** Index of the pressed point. The parent shows its value below, as a `DetailRow` for instance. */
  selected: number | undefined;
  onSelect: (index: number) => void;
  writeTick: (value: number) => string;
  /** The values to write beside the chart. Default: round numbers. */
  ticks?: number[] | undefined;
  /** Values that the scale includes although no point has them, so that small changes look small. */
  reach?: number[] | undefined;
  baseLine?: boolean | undefined;
  color?: string | undefined;
  height?: number | undefined;
};

/** Margin that keeps the pressed point and the outermost numbers inside the chart. */
const EDGE = 8;
/** Width of a label with a short date. Its text grows less than usual, to leave room for the line. */
const LABEL = 40;

/** A line chart of a value over time: the only chart in the app. */
export function LineChart({
  accessibilityLabel,
  points,
  selected,
  onSelect,
  writeTick,
  ticks,
  reach = [],
  baseLine = true,
  color = Colors.dodgerBlue,
  height = 170,
}: Props) {
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const scale = chartScale([...points.map(({ value }) => value), ...reach]);
  const hasLabels = points.some(({ label }) => label);
  const last = points.length - 1;

  const label = LABEL * Math.min(useWindowDimensions().fontScale, 1.3);
  const side = hasLabels ? label / 2 : EDGE;
  const way = room.width - 2 * side;
  const heightOf = (value: number) =>
    EDGE + (1 - (value - scale.low) / (scale.high - scale.low)) * (room.height - 2 * EDGE);
  const spots = points.map(({ value }, index) => ({
    x: last === 0 ? room.width / 2 : side + (index / last) * way,
    y: heightOf(value),
  }));
  // A single value makes no line, so its point always shows.
  const dot = spots[last === 0 ? 0 : (selected ?? -1)];
  const picked = points[selected ?? -1];

  const select = (index: number) => onSelect(Math.min(Math.max(index, 0), last));
  const finger = useFingerX();
  const press = (event: GestureResponderEvent) =>
    select(Math.round(((finger.read(event) - side) / way) * last));
  return (
    <View style={[styles.chart, { height }]}>
      <ChartTicks
        ticks={(ticks ?? scale.ticks).map((value) => ({ text: writeTick(value), y: heightOf(value) }))}
      />
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={0}
        aria-valuemax={last}
        aria-valuenow={selected ?? Math.max(last, 0)}
        aria-valuetext={picked && `${picked.name}: ${picked.text}`}
        {...(last >= 0 && stepSideways((step) => select(selected === undefined ? last : selected + step)))}
        onStartShouldSetResponder={() => last >= 0}
        onResponderGrant={finger.start}
        onResponderRelease={press}
        style={styles.plot}
      >
        {/* Takes no touches: the touched view has to be the plot itself (`useFingerX`). */}
        <View
          pointerEvents="none"
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
          style={[styles.ground, baseLine && styles.baseLine]}
        >
          <Svg width={room.width} height={room.height} style={StyleSheet.absoluteFill}>
            <Path d={chartCurve(spots)} fill="none" stroke={color} strokeWidth={2.5} strokeLinecap="round" />
            {dot ? (
              <Circle cx={dot.x} cy={dot.y} r={5.5} fill={color} stroke={Colors.white} strokeWidth={2.5} />
            ) : null}
          </Svg>
        </View>
        {hasLabels ? <ChartLabels points={points} spots={spots} selected={selected} width={label} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: 8 },
  plot: { flex: 1 },
  ground: { flex: 1 },
  baseLine: { borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
});
