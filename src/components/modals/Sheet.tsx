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

/** A finger needn't meet the bar itself. */
const AROUND_BAR = { left: 80, right: 80, bottom: 16 };

/** Points per millisecond: a finger that leaves faster than this throws the sheet away. */
const FLICK = 0.15;

type Props = {
  /** The bar on top: pulled or pressed, it closes the sheet. */
  grabBar: boolean;
  backgroundColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children: ReactNode;
};

/** The white page that comes up from below inside a modal. */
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
      sheet.current?.travel(HOME, 300, 'enter'); // and if it may close, it turns round at once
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
            onPressIn={() => {
              pulled.current = false;
            }}
            // A mouse that lets go of the bar after pulling it has clicked it too.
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
  /** Without this a browser would scroll the page or load it anew under the finger. */
  grabArea: { alignItems: 'center', touchAction: 'none' } as ViewStyle,
  grabButton: { paddingVertical: 12, paddingHorizontal: 40 },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.grayAlto2 },
});
