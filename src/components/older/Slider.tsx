import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SliderTrack } from '@/components/selection/SliderTrack';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = {
  /** What is chosen with the slider, for screen readers. */
  accessibilityLabel: string;
  min?: number | undefined;
  max?: number | undefined;
  prefix?: string | undefined;
  onChange?: ((value: number) => void) | undefined;
};

/** A slider for a whole number, which also shows the value and both ends. New code takes `SliderTrack`. */
export function Slider({ accessibilityLabel, min = 0, max = 10_000, prefix = '$', onChange = noop }: Props) {
  const [value, setValue] = useState(min);
  const slide = (exact: number) => {
    const whole = Math.floor(exact);
    setValue(whole);
    onChange(whole);
  };
  const letters = { size: FontSizes.eleven, color: Colors.newGray, lines: 1 };
  return (
    <View style={styles.slider}>
      <TextView {...letters} text={`${prefix}${min}`} style={styles.sideways} />
      <View style={styles.middle}>
        <TextView {...letters} medium align="center" text={`${prefix}${value}`} />
        <SliderTrack
          accessibilityLabel={accessibilityLabel}
          min={min}
          max={max}
          value={value}
          onSlide={slide}
        />
      </View>
      <TextView {...letters} text={`${prefix}${max}`} style={styles.sideways} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  middle: { flex: 1 },
  sideways: { transform: [{ rotate: '-90deg' }] },
});
