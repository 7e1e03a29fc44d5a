import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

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

/** Returns the insets of a modal's content: none below while the keyboard covers the phone's buttons. */
function useInsetsAboveKeyboard() {
  const insets = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const opening = Keyboard.addListener('keyboardDidShow', () => setOpen(true));
    const closing = Keyboard.addListener('keyboardDidHide', () => setOpen(false));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, []);
  return isOpen ? { ...insets, bottom: 0 } : insets;
}

/** A window over everything that is on the screen when it opens, other modals included. */
export function ModalWindow({ onBack, shown, freesEarly, children }: ModalWindowProps) {
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const insets = useInsetsAboveKeyboard();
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
        <SafeAreaInsetsContext value={insets}>
          <KeyboardContext value={hasKeyboard}>{children}</KeyboardContext>
        </SafeAreaInsetsContext>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
