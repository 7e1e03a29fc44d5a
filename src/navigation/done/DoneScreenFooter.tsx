import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme/Colors';

import { useDoneParams } from './useDoneParams';

const rise = { duration: 500, easing: Easing.inOut(Easing.sin), reduceMotion: ReduceMotion.System };
const OUT_OF_SIGHT = 1000;

/** The white card that rises from the bottom edge. */
export function DoneScreenFooter({ children }: { children: ReactNode }) {
  const { invest } = useDoneParams();
  const { bottom } = useSafeAreaInsets();
  const offset = useSharedValue(OUT_OF_SIGHT);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  function slideUp({ nativeEvent }: LayoutChangeEvent) {
    offset.set(nativeEvent.layout.height);
    offset.set(withTiming(0, rise));
  }

  return (
    <Animated.View
      onLayout={slideUp}
      style={[styles.card, invest !== undefined && styles.grey, { paddingBottom: 24 + bottom }, place]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  grey: { backgroundColor: Colors.newBackgroundGrey },
});
