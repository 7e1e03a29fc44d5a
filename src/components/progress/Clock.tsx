import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { TextView } from '@/components/texts/TextView';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

const SIZE = 40;
const STROKE = 3;
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: (SIZE - STROKE) / 2, strokeWidth: STROKE, fill: 'none' };
const ROUND = 2 * Math.PI * ring.r;
const TICK_MS = 100; // lets the ring seem to glide, and costs far less than drawing every frame
const glide = Easing.inOut(Easing.quad);

export type ClockHandle = {
  /** Counts down from `seconds`, or from what was left. */
  start(seconds?: number): void;
  /** Goes to 0 without calling `onFinish`. */
  stop(): void;
};

type Props = { clockTimeout?: number; onFinish?: () => void; ref?: Ref<ClockHandle> };

/** A countdown of the seconds until a code can be sent again. */
export function Clock({ clockTimeout = 50, onFinish = noop, ref }: Props) {
  // Counts by the time of day, because a phone slows timers down while the customer reads the message in another app.
  const [now, setNow] = useState(0);
  /** When the countdown ends, in milliseconds: `undefined` before the first start, 0 after `stop`. */
  const [endsAt, setEndsAt] = useState<number>();
  /** How many seconds the ring takes to fill. With 0, it stays full. */
  const [total, setTotal] = useState(0);
  const left = endsAt === undefined ? clockTimeout : Math.max(endsAt - now, 0) / 1000;

  const end = useEffectEvent(onFinish);
  useEffect(() => {
    if (!endsAt) return;
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      if (time < endsAt) return;
      clearInterval(timer);
      end();
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [endsAt]);

  useImperativeHandle(ref, () => ({
    start(from) {
      const start = Date.now();
      setNow(start);
      setEndsAt(start + (from ?? left) * 1000);
      if (from !== undefined) setTotal(from);
    },
    stop() {
      if (endsAt) setEndsAt(0);
    },
  }));

  const swept = total && !prefersReducedMotion() ? glide(1 - left / total) : 1;
  return (
    <View accessible accessibilityRole="timer" style={styles.clock}>
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle {...ring} stroke={Colors.veryLightPink} />
        <Circle
          {...ring}
          stroke={Colors.white}
          strokeDasharray={ROUND}
          strokeDashoffset={ROUND * (1 - swept)}
        />
      </Svg>
      <TextView
        size={FontSizes.fontMin}
        color={Colors.mineShaft}
        text={String(Math.ceil(left))}
        maxFontSizeMultiplier={1}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
