import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

export type SliderTrackProps = {
  label: string;
  min: number;
  max: number;
  value: number;
  onSlide: (value: number) => void;
};

const THUMB = 24;
/** How many steps a screen reader takes from one end to the other. */
const STEPS = 20;

export function SliderTrack({ label, min, max, value, onSlide }: SliderTrackProps) {
  const [width, setWidth] = useState(THUMB);
  const way = Math.max(width - THUMB, 1);
  const within = (wanted: number) => Math.min(Math.max(wanted, min), max);
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    onSlide(within(min + ((nativeEvent.locationX - THUMB / 2) / way) * (max - min)));
  const step = (max - min) / STEPS;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min, max, now: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onSlide(within(value + (nativeEvent.actionName === 'increment' ? step : -step)))
      }
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      {/* Positions are told from the view under the finger: that has to be the track itself. */}
      <View pointerEvents="none" style={styles.line} />
      <View
        pointerEvents="none"
        style={[styles.thumb, { left: max > min ? ((value - min) / (max - min)) * way : 0 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 44, justifyContent: 'center' },
  line: { height: 4, borderRadius: 2, backgroundColor: Colors.grayAlto },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.dodgerBlue,
  },
});
