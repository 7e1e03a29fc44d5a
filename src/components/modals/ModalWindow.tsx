import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';

import { timeout } from '@/utils/wait';

import { KeyboardContext } from './KeyboardContext';

/** The system hands a new window the keyboard a little after it has shown. */
const KEYBOARD_MS = 100;

export type ModalWindowProps = {
  /** The system's back, and Escape in a browser. Without it neither does anything. */
  onBack: (() => void) | undefined;
  /** What a screen reader calls it. */
  label: string | undefined;
  /** Once false, it is on its way out. */
  shown: boolean;
  /** What lies under it can be used from then on, while it can still be seen. */
  freesEarly: boolean;
  children: ReactNode;
};

/** A window over everything that is on the screen when it opens, other modals included. */
export function ModalWindow({ onBack, shown, freesEarly, children }: ModalWindowProps) {
  const [hasKeyboard, setHasKeyboard] = useState(false);
  return (
    <Modal
      transparent
      // A closed window takes no taps any more, and the system lets its last picture fade.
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
