import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalBase } from './ModalBase';
import { Sheet } from './Sheet';
import { SheetTitle } from './SheetTitle';
import { TapAway } from './TapAway';

type Props = {
  visible?: boolean | undefined;
  /** The system's back, a tap above the sheet and its grab bar ask for it. */
  onClose?: (() => void) | undefined;
  title?: string | undefined;
  /** The grab bar. */
  showGreyHeader?: boolean | undefined;
  /** Leaves less of the page above it. */
  fullHeight?: boolean | undefined;
  backgroundColor?: string | undefined;
  /** It has left the screen. */
  onGone?: (() => void) | undefined;
  testID?: string | undefined;
  children?: ReactNode;
};

/** The usual sheet. A long one is pulled up whole, over the page that it covers. New code takes this one. */
export function BottomModal({
  visible = false,
  onClose,
  title = '',
  showGreyHeader = false,
  fullHeight = false,
  backgroundColor,
  onGone,
  testID,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  const edge = top + 16;
  const { height } = useWindowDimensions();
  const [screen, setScreen] = useState(height);
  if (height > screen) setScreen(height); // a browser's window is lower while the keyboard is open
  const [window, setWindow] = useState(height);
  // The keyboard takes its room from above the sheet, not from the sheet.
  const room = screen * (fullHeight ? 0.2 : 0.35) - edge - (screen - window);
  return (
    <ModalBase visible={visible} onClose={onClose} onGone={onGone} label={title} testID={testID}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWindow(nativeEvent.layout.height + edge)}
        style={[styles.window, { marginTop: edge }]}
        contentContainerStyle={styles.column}
      >
        <TapAway style={[styles.room, { minHeight: Math.max(0, room) }]} />
        <Sheet grabBar={showGreyHeader} backgroundColor={backgroundColor}>
          {title ? <SheetTitle title={title} /> : null}
          {children}
        </Sheet>
      </ScrollView>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  /** Its round corners are those of the sheet once that is pulled all the way up. */
  window: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  column: { flexGrow: 1, overflow: 'hidden' },
  room: { flexGrow: 1 },
});
