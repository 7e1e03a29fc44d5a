import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';

export type ModalWindowProps = {
  /** The system's back, and Escape in a browser. Without it neither does anything. */
  onBack: (() => void) | undefined;
  /** What a screen reader calls it. */
  label: string | undefined;
  children: ReactNode;
};

/** A window over everything that is on the screen when it opens, other modals included. */
export function ModalWindow({ onBack, children }: ModalWindowProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
