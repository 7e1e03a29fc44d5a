import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { useMoving } from '@/utils/useMoving';

const SIZE = 92;
const SECOND_MS = 1000;
const FLIP_MS = 500;

type Props = { maxCount?: number; onFinish: () => void };

/** A countdown over the camera's preview. Runs once, and stops when unmounted. */
export function CountDown({ maxCount = 3, onFinish }: Props) {
  const [left, setLeft] = useState(maxCount);
  const turns = useMoving(maxCount - left, { duration: FLIP_MS });
  const end = useEffectEvent(onFinish);
  useEffect(() => {
    if (left === 0) return end();
    const timer = setTimeout(() => setLeft(left - 1), SECOND_MS);
    return () => clearTimeout(timer);
  }, [left]);
  const rotateY = turns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  if (left === 0) return null;
  return (
    <View
      accessibilityLiveRegion="assertive"
      style={[StyleSheet.absoluteFill, styles.veil]}
      testID="CountDown"
    >
      <Animated.View style={{ transform: [{ rotateY }] }}>
        <TextView bold size={SIZE} maxFontSizeMultiplier={1} color={Colors.white} text={left} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
