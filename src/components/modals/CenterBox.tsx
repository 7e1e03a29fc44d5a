import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ModalBase } from './ModalBase';
import { ModalCard } from './ModalCard';

export type CenterBoxProps = {
  visible: boolean;
  onClose?: (() => void) | undefined;
  /** Style of the box. */
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
  children?: ReactNode;
};

/** A plain white box in the middle of the screen. */
export const CenterBox = ({ style, children, ...modal }: CenterBoxProps & { veilCloses: boolean }) => (
  <ModalBase {...modal}>
    <ModalCard style={[styles.box, style]}>{children}</ModalCard>
  </ModalBase>
);

const styles = StyleSheet.create({ box: { padding: 0, borderRadius: 10 } });
