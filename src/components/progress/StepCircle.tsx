import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { useMoving } from '@/utils/useMoving';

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
  const easing = checked ? Easing.inOut(Easing.sin) : Easing.linear;
  const opacity = useMoving(checked ? 1 : 0, { from: 0, duration: 300, easing });
  const rotate = opacity.interpolate({ inputRange: [0, 1], outputRange: ['-70deg', '0deg'] });
  const turned = { opacity, transform: [{ rotate }] };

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
