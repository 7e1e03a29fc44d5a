import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';

import { timeout } from '@/utils/wait';

import { KeyboardContext } from './KeyboardContext';

/** Delay before a field in a new window can open the keyboard. */
const KEYBOARD_MS = 100;

export type ModalWindowProps = {
  /** Called by the system's back, and by Escape in a browser. Without it, neither does anything. */
  onBack: (() => void) | undefined;
  /** The modal's name for screen readers. */
  label: string | undefined;
  /** `false` while the modal closes. */
  shown: boolean;
  /** Whether the page below can be used while the modal closes. */
  freesEarly: boolean;
  children: ReactNode;
};

/** A window over everything that is on the screen when it opens, other modals included. */
export function ModalWindow({ onBack, shown, freesEarly, children }: ModalWindowProps) {
  const [hasKeyboard, setHasKeyboard] = useState(false);
  return (
    <Modal
      transparent
      // Closing the window at once frees the page below. The system still fades out what the window showed.
      visible={shown || !freesEarly}
      animationType={freesEarly ? 'fade' : 'none'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
      onShow={() => void timeout(KEYBOARD_MS).then(() => setHasKeyboard(true))}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <KeyboardContext value={hasKeyboard}>{children}</KeyboardContext>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
