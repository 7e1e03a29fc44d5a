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
  /** Whether to show the grab bar, which pulls the sheet down. */
  showGreyHeader?: boolean | undefined;
  /** Whether to cover the whole screen, including the safe areas. */
  fullHeight?: boolean | undefined;
  /** Whether the content scrolls at full height. A lower sheet scrolls whenever it is too long. */
  canScroll?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children?: ReactNode;
};

/**
 * A sheet that first leaves the screen and then calls `onClose`. New code takes `BottomModal`, unless its parent has to
 * wait for that.
 */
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
  const [phase, setPhase] = useState<'here' | 'leaving' | 'told' | 'away'>('here');
  const [left, setLeft] = useState<ReactNode>();
  // If `onClose` sets new content, the sheet shows again with it. If it does nothing, the sheet stays away.
  if (phase === 'told') setPhase(children === left ? 'away' : 'here');
  if (phase !== 'here' && !visible) setPhase('here');

  function leave() {
    setLeft(children);
    setPhase('leaving');
  }

  function finish() {
    if (phase !== 'leaving') return; // the parent closed it
    setPhase('told');
    onClose();
  }

  return (
    <ModalBase
      visible={visible && phase === 'here'}
      onClose={leave}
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
