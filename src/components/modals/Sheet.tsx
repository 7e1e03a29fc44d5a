import { type ReactNode, use, useRef } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HitArea } from '@/components/buttons/HitArea';
import { Pressable } from '@/components/buttons/Pressable';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { Glide } from './Glide';
import { ModalContext } from './ModalContext';
import { HOME, type MovableHandle } from './MovableHandle';
import { useDragDown } from './useDragDown';

/** Enlarges the area in which a finger can grab the bar. */
const AROUND_BAR = { left: 80, right: 80, bottom: 16 };

/** Minimum speed of a flick that closes the sheet, in points per millisecond. */
const FLICK = 0.15;

type Props = {
  /** Whether to show a bar at the top, which closes the sheet when it is pulled or pressed. */
  grabBar: boolean;
  backgroundColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children: ReactNode;
};

/** The white sheet that comes up from below inside a modal. */
export function Sheet({ grabBar, backgroundColor = Colors.white, style, testID, children }: Props) {
  const { close } = use(ModalContext);
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<MovableHandle>(null);
  const height = useRef(0);
  const measure = (event: LayoutChangeEvent) => {
    height.current = event.nativeEvent.layout.height;
  };
  const pulled = useRef(false);
  const drag = useDragDown({
    threshold: 4,
    onMove(distance) {
      pulled.current = true;
      sheet.current?.place({ y: Math.max(0, distance), opacity: 1 });
    },
    onEnd(distance, speed) {
      sheet.current?.travel(HOME, 300, 'enter'); // unless `close` sends it down instead
      const thrown = distance > 0 && speed > FLICK;
      const pulledAway = distance > Math.max(120, height.current / 2);
      if (thrown || pulledAway) close();
    },
  });
  return (
    <Glide
      way="sheet"
      handle={sheet}
      onLayout={measure}
      style={[styles.sheet, { backgroundColor, paddingBottom: bottom }, style]}
      testID={testID}
    >
      {grabBar ? (
        <View {...drag} style={styles.grabArea}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={getText('close')}
            hitSlop={AROUND_BAR}
            blockNativeResponder // or Android's scroll view around a tall sheet would take a quick pull
            onPressIn={() => {
              pulled.current = false;
            }}
            // A mouse that has pulled the bar also clicks it when it lets go.
            onPress={() => pulled.current || close()}
            style={styles.grabButton}
            testID={testID && `${testID}.closeBar`}
          >
            <HitArea slop={AROUND_BAR} />
            <View style={styles.bar} />
          </Pressable>
        </View>
      ) : null}
      {children}
    </Glide>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  /** Without this, a browser would scroll or reload the page under the finger. */
  grabArea: { alignItems: 'center', touchAction: 'none' } as ViewStyle,
  grabButton: { paddingVertical: 12, paddingHorizontal: 40 },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.grayAlto2 },
});
