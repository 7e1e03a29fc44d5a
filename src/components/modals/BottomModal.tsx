import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalBase } from './ModalBase';
import { Sheet } from './Sheet';
import { SheetTitle } from './SheetTitle';
import { TapAway } from './TapAway';

type Props = {
  visible?: boolean | undefined;
  /** Called by the system's back, a tap above the sheet, or the grab bar. */
  onClose?: (() => void) | undefined;
  /** Called in place of `onClose` when a link is about to open another page. */
  onLink?: (() => void) | undefined;
  title?: string | undefined;
  /** Whether to show the grab bar. */
  showGreyHeader?: boolean | undefined;
  /** Whether to leave less of the page visible above the sheet. */
  fullHeight?: boolean | undefined;
  backgroundColor?: string | undefined;
  /** Called when the sheet has left the screen. */
  onGone?: (() => void) | undefined;
  testID?: string | undefined;
  children?: ReactNode;
};

/** The standard sheet. A long one can be scrolled up until it covers the page. New code takes this one. */
export function BottomModal({
  visible = false,
  onClose,
  onLink,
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
  // When the keyboard opens, the space above the sheet shrinks, not the sheet.
  const room = screen * (fullHeight ? 0.2 : 0.35) - edge - (screen - window);
  return (
    <ModalBase
      visible={visible}
      onClose={onClose}
      onLink={onLink}
      onGone={onGone}
      label={title}
      testID={testID}
    >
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
  /** Rounds the corners of the sheet once it is scrolled all the way up. */
  window: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  column: { flexGrow: 1, overflow: 'hidden' },
  room: { flexGrow: 1 },
});
