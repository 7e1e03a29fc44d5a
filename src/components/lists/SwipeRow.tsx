import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { noop } from '@/utils/noop';

type Props = {
  /**
   * Renders the action under the right edge of the row. `isUncovered` returns whether a swipe has revealed it. If not,
   * a keyboard or screen reader has pressed it, and the action should ask for confirmation first. If the customer
   * declines, `open` reveals the action again, since a keyboard's focus returns to it.
   */
  renderAction: (row: { isUncovered: () => boolean; open: () => void }) => ReactNode;
  onSwipeRight: () => void;
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A finger that moves less than this is still pressing. */
const TREMBLE = 8;
/** How far the row must be swiped to the right to call `onSwipeRight`. */
const ENOUGH = 48;

function createSwipe(told: { current: () => void }) {
  const x = new Animated.Value(0);
  let room = 0;
  let rest = 0;
  let hasMoved = false;
  let isUncovered = false;

  function settle(at: number) {
    rest = at;
    if (at === 0) isUncovered = false;
    Animated.timing(x, { toValue: at, duration: 200, useNativeDriver: false }).start();
  }
  const isSideways = (_: unknown, { dx, dy }: { dx: number; dy: number }) =>
    Math.abs(dx) > TREMBLE && Math.abs(dx) > Math.abs(dy);

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      hasMoved = false;
      return false;
    },
    onMoveShouldSetPanResponderCapture: isSideways,
    onPanResponderGrant() {
      hasMoved = true;
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx }) => x.setValue(Math.max(rest + dx, -room)),
    onPanResponderRelease(_, { dx }) {
      if (rest === 0 && dx > ENOUGH) told.current();
      isUncovered = rest + dx < -room / 2;
      settle(isUncovered ? -room : 0);
    },
    onPanResponderTerminate: () => settle(rest),
  });
  return {
    panHandlers,
    style: { transform: [{ translateX: x }] },
    measure(width: number) {
      room = width;
    },
    isUncovered: () => isUncovered,
    open: () => settle(-room),
    close: () => settle(0),
    /** Ignores the click with which a mouse ends a swipe. If a swipe has revealed the action, a press only covers it. */
    press(act: () => void) {
      if (hasMoved) return;
      if (!isUncovered) act();
      settle(0);
    },
  };
}

/** A row that can be swiped to either side. To the left, that reveals an action. */
export function SwipeRow({ renderAction, onSwipeRight, onPress = noop, style, children }: Props) {
  const told = useRef(onSwipeRight);
  useEffect(() => {
    told.current = onSwipeRight;
  });
  const [swipe] = useState(() => createSwipe(told));
  return (
    <View {...swipe.panHandlers} style={styles.row}>
      <Animated.View style={[styles.front, swipe.style]}>
        <Pressable accessibilityRole="button" onPress={() => swipe.press(onPress)} style={style}>
          {children}
        </Pressable>
      </Animated.View>
      <View
        onFocus={swipe.open}
        onBlur={swipe.close}
        onLayout={({ nativeEvent }) => swipe.measure(nativeEvent.layout.width)}
        style={styles.action}
      >
        {renderAction(swipe)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  /** Draws the row over the action, which is rendered later so that screen readers read the row first. */
  front: { zIndex: 1 },
  action: { position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center' },
});
