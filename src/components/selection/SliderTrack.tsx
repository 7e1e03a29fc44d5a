import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { nearestValue, strideOf } from './nearestValue';
import { SLIDER_MARGIN, type SliderTrackProps } from './SliderTrack.types';
import { stepSideways } from './stepSideways';
import { useFingerX } from './useFingerX';

const THUMB = 24;

/** A slider without texts. Its parent keeps the value. New code takes this one. */
export function SliderTrack({
  accessibilityLabel,
  min,
  max,
  value,
  valueText,
  step,
  onSlide,
  onRelease = noop,
}: SliderTrackProps) {
  const [width, setWidth] = useState(THUMB);
  const finger = useFingerX();
  const way = Math.max(width - THUMB, 1);
  const part = max > min ? (nearestValue(value, { min, max }) - min) / (max - min) : 0;

  const slideTo = (wanted: number) => {
    const reached = nearestValue(wanted, { min, max, step });
    onSlide(reached);
    return reached;
  };
  const follow = (event: GestureResponderEvent) =>
    slideTo(min + ((finger.read(event) - THUMB / 2) / way) * (max - min));
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={valueText ? { text: valueText } : { min, max, now: value }}
      {...stepSideways((direction) => onRelease(slideTo(value + direction * strideOf({ min, max, step }))))}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        finger.start(event);
        follow(event);
        return true; // from here on nothing around it scrolls
      }}
      onResponderMove={follow}
      onResponderRelease={(event) => onRelease(follow(event))}
      onResponderTerminate={() => onRelease(value)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      {/* None of these takes touches: the touched view has to be the track itself (`useFingerX`). */}
      <View pointerEvents="none" style={styles.line} />
      <View pointerEvents="none" style={[styles.line, styles.chosen, { width: part * way + THUMB / 2 }]} />
      <View pointerEvents="none" style={[styles.thumb, { left: part * way }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 44, marginHorizontal: SLIDER_MARGIN, justifyContent: 'center' },
  line: { height: 4, borderRadius: 2, backgroundColor: Colors.grayAlto },
  chosen: { position: 'absolute', backgroundColor: Colors.dodgerBlue },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.dodgerBlue,
  },
});
