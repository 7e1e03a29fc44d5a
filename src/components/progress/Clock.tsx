import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

const SIZE = 40;
const STROKE = 3;
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: (SIZE - STROKE) / 2, strokeWidth: STROKE, fill: 'none' };
const ROUND = 2 * Math.PI * ring.r;
const Arc = Animated.createAnimatedComponent(Circle);

export type ClockHandle = {
  /** Counts down from `seconds`, or from what was left. */
  start(seconds?: number): void;
  /** Goes to 0 without calling `onFinish`. */
  stop(): void;
};

type Props = { clockTimeout?: number; onFinish?: () => void; ref?: Ref<ClockHandle> };

/** A countdown of the seconds until a code can be sent again. */
export function Clock({ clockTimeout = 50, onFinish = noop, ref }: Props) {
  const [seconds, setSeconds] = useState(clockTimeout);
  // Counts by the time of day, because a phone slows timers down while the customer reads the message in another app.
  const [endsAt, setEndsAt] = useState<number>();
  const swept = useSharedValue(1);

  const tick = useEffectEvent((end: number) => {
    const left = Math.max(Math.round((end - Date.now()) / 1000), 0);
    setSeconds(left);
    if (left > 0) return;
    setEndsAt(undefined);
    onFinish();
  });
  useEffect(() => {
    if (endsAt === undefined) return;
    const timer = setInterval(() => tick(endsAt), 1000);
    return () => clearInterval(timer);
  }, [endsAt]);

  useImperativeHandle(ref, () => ({
    start(from) {
      const left = from ?? seconds;
      setSeconds(left);
      setEndsAt(Date.now() + left * 1000);
      if (from !== undefined) swept.set(0);
      swept.set(withTiming(1, { duration: left * 1000, easing: Easing.inOut(Easing.quad) }));
    },
    stop() {
      if (endsAt === undefined) return;
      setSeconds(0);
      setEndsAt(undefined);
      swept.set(1);
    },
  }));

  const progress = useAnimatedProps(() => ({ strokeDashoffset: ROUND * (1 - swept.get()) }));
  return (
    <View accessible accessibilityRole="timer" style={styles.clock}>
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle {...ring} stroke={Colors.veryLightPink} />
        <Arc {...ring} stroke={Colors.white} strokeDasharray={ROUND} animatedProps={progress} />
      </Svg>
      <TextView
        size={FontSizes.fontMin}
        color={Colors.mineShaft}
        text={String(seconds)}
        maxFontSizeMultiplier={1}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
