import type { ReactNode } from 'react';
import { type DimensionValue, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme/Colors';

import { CloseCross } from './CloseCross';
import { Glide } from './Glide';
import { ModalBase } from './ModalBase';
import { ModalCard } from './ModalCard';

type Props = {
  visible?: boolean | undefined;
  /** Called by the cross, the system's back or a tap beside the card. */
  onPressClose: () => void;
  hideCloseButton?: boolean | undefined;
  maxHeight?: DimensionValue | undefined;
  styles?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children?: ReactNode;
};

/** A card in the middle of the screen, and a white cross in the corner. New code takes `NewCenterModal`. */
export function ModalWithClose({
  visible = false,
  onPressClose,
  hideCloseButton = false,
  maxHeight = '65%',
  styles: cardStyle,
  testID,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalBase visible={visible} onClose={onPressClose} veilColor="rgba(0, 0, 0, 0.6)" testID={testID}>
      <ModalCard scrollable={false} style={[cardStyle, { maxHeight }]}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          {children}
        </ScrollView>
      </ModalCard>
      {hideCloseButton ? null : (
        <Glide way="veil" style={[styles.cross, { top: top + 16 }]}>
          <CloseCross color={Colors.white} onPress={onPressClose} />
        </Glide>
      )}
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  cross: { position: 'absolute', left: 16 },
  content: { flexGrow: 0, flexShrink: 1 },
});
