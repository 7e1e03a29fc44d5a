import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';

type Props = {
  /** `null` draws no number. */
  step?: number | null | undefined;
  checked?: boolean | undefined;
  size?: number | undefined;
  disabled?: boolean | undefined;
  color?: string | undefined;
  marginTop?: number | undefined;
};

/** The number of a step, which turns into a tick once the step is done. */
export function StepCircle({
  step = 1,
  checked = false,
  size = 42,
  disabled = false,
  color,
  marginTop,
}: Props) {
  const tick = useSharedValue(0);
  useEffect(() => {
    const easing = checked ? Easing.inOut(Easing.sin) : Easing.linear;
    tick.set(withTiming(checked ? 1 : 0, { duration: 300, easing }));
  }, [tick, checked]);
  const turned = useAnimatedStyle(() => ({
    opacity: tick.get(),
    transform: [{ rotate: `${(tick.get() - 1) * 70}deg` }],
  }));

  const ground = color ?? (disabled ? Colors.grayAlto : Colors.dodgerBlue);
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.centre, circle, { marginTop, backgroundColor: ground }]}>
      {checked || step === null ? null : (
        <TextView medium size={size / 2} color={Colors.white} text={step} maxFontSizeMultiplier={1} />
      )}
      <Animated.View style={[StyleSheet.absoluteFill, styles.centre, styles.tick, circle, turned]}>
        <Zivu name="check" size={(size * 2) / 3} color={Colors.white} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  tick: { backgroundColor: Colors.springGreen },
});
