import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppPicture } from '@/components/drawings/AppPicture';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { DotsAnimation } from './DotsAnimation';
import { pressWithoutSliding } from './pressWithoutSliding';

/** How far across the finger has to be when it lets go. */
const ENOUGH = 0.6;

type Props = {
  label?: string | undefined;
  onSlideEnd: () => void;
  disabled?: boolean | undefined;
  loading?: boolean | undefined;
  styles?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

/** Slide to confirm: too much of a movement to make by accident. */
export function ConfirmButton({
  label = getText('slideToConfirm'),
  onSlideEnd,
  disabled = false,
  loading = false,
  styles: ownStyle,
  testID,
}: Props) {
  const width = useSharedValue(1);
  const start = useSharedValue(0);
  const distance = useSharedValue(0);

  const slide = usePanGesture({
    testID: 'SlideButton.buttonSlide',
    enabled: !disabled && !loading,
    activeOffsetX: [-8, 8],
    failOffsetY: [-16, 16],
    shouldCancelWhenOutside: false,
    onBegin: (finger) => {
      start.set(finger.absoluteX);
    },
    onUpdate: (finger) => {
      distance.set(finger.absoluteX - start.get());
    },
    onDeactivate: (finger) => {
      const travelled = finger.absoluteX - start.get();
      if (!finger.canceled && travelled > width.get() * ENOUGH) scheduleOnRN(onSlideEnd);
    },
    onFinalize: () => {
      distance.set(0);
    },
  });

  const track = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.min(Math.max(distance.get(), 0), width.get()) }],
  }));
  const words = useAnimatedStyle(() => ({
    opacity: interpolate(distance.get(), [0, width.get()], [1, 0], 'clamp'),
  }));

  const trackColor = disabled ? Colors.veryLightPink : Colors.springGreen;
  if (loading) {
    return (
      <View
        role="progressbar"
        aria-label={getText('spoken.loading')}
        style={[styles.frame, styles.waiting, { backgroundColor: trackColor }, ownStyle]}
        testID={testID}
      >
        <DotsAnimation />
      </View>
    );
  }
  return (
    <GestureDetector gesture={slide} touchAction="pan-y">
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-disabled={disabled}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        style={[styles.frame, ownStyle]}
        testID={testID}
        {...(!disabled && pressWithoutSliding(onSlideEnd))}
      >
        <Animated.View style={[styles.track, { backgroundColor: trackColor }, track]}>
          <View style={[styles.thumb, { backgroundColor: disabled ? Colors.borderGrey : Colors.mintyGreen }]}>
            <AppPicture name="front" size={16} tintColor={Colors.white} />
          </View>
          <Animated.View style={[styles.words, words]} testID="SlideButton.viewAnimated">
            <TextView medium align="center" text={label} size={FontSizes.fontSubTitle} color={Colors.white} />
          </Animated.View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: {
    minHeight: 40,
    minWidth: 136,
    alignSelf: 'stretch',
    marginHorizontal: 33,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.mintyGreen,
  },
  waiting: { justifyContent: 'center' },
  track: { flexGrow: 1, flexDirection: 'row', alignItems: 'stretch' },
  thumb: { width: 40, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingRight: 40 },
});
