import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Heading } from '@/components/texts/Heading';

import { ModalBase } from './ModalBase';
import { Sheet } from './Sheet';

type Props = {
  visible: boolean;
  /** Called once the sheet has left, however the customer closed it. */
  onClose: () => void;
  title?: string | undefined;
  /** The grab bar, by which the sheet is pulled down. */
  showGreyHeader?: boolean | undefined;
  /** Covers the screen, the safe areas too. */
  fullHeight?: boolean | undefined;
  /** At full height, lets the content scroll. A lower sheet scrolls whenever it is too long. */
  canScroll?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children?: ReactNode;
};

/** The sheet that leaves first and tells its owner afterwards. */
export function BottomModalMultiple({
  visible,
  onClose,
  title,
  showGreyHeader = true,
  fullHeight = false,
  canScroll = false,
  style,
  testID = 'bottomModalMultiple',
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  const [leaving, setLeaving] = useState(false);
  if (leaving && !visible) setLeaving(false);

  function finish() {
    if (!leaving) return; // the owner closed it
    setLeaving(false);
    onClose();
  }

  return (
    <ModalBase
      visible={visible && !leaving}
      onClose={() => setLeaving(true)}
      veilCloses={!fullHeight}
      onGone={finish}
      label={title}
    >
      <View pointerEvents="box-none" style={[styles.window, !fullHeight && { paddingTop: top + 16 }]}>
        <Sheet
          grabBar={showGreyHeader}
          style={[fullHeight ? [styles.full, { paddingTop: top }] : styles.low, style]}
          testID={testID}
        >
          {title ? (
            <Heading align="center" accessibilityRole="header" text={title} style={styles.title} />
          ) : null}
          {fullHeight && !canScroll ? (
            children
          ) : (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              style={styles.content}
            >
              {children}
            </ScrollView>
          )}
        </Sheet>
      </View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  window: { flex: 1, justifyContent: 'flex-end' },
  low: { flexShrink: 1 },
  full: { height: '100%', paddingBottom: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  content: { flexGrow: 0, flexShrink: 1 },
});
