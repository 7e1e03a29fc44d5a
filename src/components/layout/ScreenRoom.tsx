import { type ComponentRef, use, useEffect, useRef, useState } from 'react';
import {
  DeviceEventEmitter,
  Keyboard,
  KeyboardAvoidingView,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';

import { ModalContext } from '@/components/modals/ModalContext';

import type { ScreenRoomProps } from './ScreenRoom.types';
import { statusBarStyle } from './statusBarStyle';

/** Tells `KeyboardAvoidingView` about a keyboard that is open already, since it only hears of one that opens. */
function announceKeyboard() {
  const endCoordinates = Keyboard.metrics();
  const event = { endCoordinates, duration: 0, easing: 'keyboard' };
  if (endCoordinates) DeviceEventEmitter.emit('keyboardDidShow', event);
}

/** Keeps a screen's content above the keyboard, even if the screen begins below a header. */
export function ScreenRoom({ ground, isBelowStatusBar, children }: ScreenRoomProps) {
  const room = useRef<ComponentRef<typeof View>>(null);
  const [top, setTop] = useState<number>();
  const [isTyping, setTyping] = useState(false);
  const { isModal } = use(ModalContext);
  useEffect(() => {
    if (isTyping && top !== undefined) announceKeyboard();
  }, [isTyping, top]);
  const measure = () => room.current?.measureInWindow((_x, y) => setTop(Math.round(y)));
  return (
    <View
      ref={room}
      style={styles.fill}
      onLayout={isModal ? undefined : measure} // a modal is still sliding in then, from below the window
      onFocus={() => setTyping(true)}
      onBlur={() => setTyping(false)}
    >
      {isBelowStatusBar || top === 0 ? <StatusBar animated barStyle={statusBarStyle(ground)} /> : null}
      <KeyboardAvoidingView
        behavior="padding"
        enabled={!isModal} // a modal's window makes room by itself
        keyboardVerticalOffset={top ?? 0}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
