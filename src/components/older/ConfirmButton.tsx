import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { pressWithoutSliding } from '@/components/buttons/pressWithoutSliding';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { DotsAnimation } from './DotsAnimation';
import { useSlide } from './useSlide';

/** How far the finger must slide to confirm, as a share of the width. */
const ENOUGH = 0.6;

type Props = {
  label?: string | undefined;
  onSlideEnd: () => void;
  disabled?: boolean | undefined;
  loading?: boolean | undefined;
  styles?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

/** A button that the customer slides to confirm, because a slide hardly happens by accident. */
export function ConfirmButton({
  label = getText('slideToConfirm'),
  onSlideEnd,
  disabled = false,
  loading = false,
  styles: ownStyle,
  testID,
}: Props) {
  const [width, setWidth] = useState(1);
  const { distance, handlers } = useSlide(!disabled, (travelled) => {
    if (travelled > width * ENOUGH) onSlideEnd();
  });
  const across = (from: number, to: number) =>
    distance.interpolate({ inputRange: [0, width], outputRange: [from, to], extrapolate: 'clamp' });

  const backgroundColor = disabled ? Colors.veryLightPink : Colors.springGreen;
  if (loading) {
    return (
      <View
        role="progressbar"
        aria-label={getText('spoken.loading')}
        style={[styles.frame, styles.waiting, { backgroundColor }, ownStyle]}
        testID={testID}
      >
        <DotsAnimation />
      </View>
    );
  }
  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={disabled}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.frame, ownStyle]}
      testID={testID}
      {...(!disabled && pressWithoutSliding(onSlideEnd))}
    >
      <Animated.View
        {...handlers}
        style={[styles.track, { backgroundColor, transform: [{ translateX: across(0, width) }] }]}
        testID="SlideButton.buttonSlide"
      >
        <View style={[styles.thumb, { backgroundColor: disabled ? Colors.borderGrey : Colors.mintyGreen }]}>
          <AppPicture name="front" size={16} tintColor={disabled ? Colors.warmGray : Colors.mineShaft} />
        </View>
        <Animated.View style={[styles.words, { opacity: across(1, 0) }]} testID="SlideButton.viewAnimated">
          <BodyText medium align="center" text={label} color={Colors.white} />
        </Animated.View>
      </Animated.View>
    </View>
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
  /** Lets the browser scroll the page up and down, but leaves sideways movements to the button. */
  track: { flexGrow: 1, flexDirection: 'row', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  thumb: {
    width: 40,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { flex: 1, justifyContent: 'center', padding: 8 },
});
