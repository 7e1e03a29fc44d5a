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

/**
 * The sheet that leaves first and tells its owner afterwards. New code takes `BottomModal`, unless its owner
 * has to wait for that.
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
  // An owner may answer with the next thing to show. One that does nothing doesn't get the old sheet back.
  if (phase === 'told') setPhase(children === left ? 'away' : 'here');
  if (phase !== 'here' && !visible) setPhase('here');

  function leave() {
    setLeft(children);
    setPhase('leaving');
  }

  function finish() {
    if (phase !== 'leaving') return; // the owner closed it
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
