import { type ComponentRef, useRef, useState } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet, View } from 'react-native';

import type { ScreenRoomProps } from './ScreenRoom.types';
import { statusBarStyle } from './statusBarStyle';

/** Keeps a screen's content above the keyboard, even if the screen begins below a header. */
export function ScreenRoom({ ground, children }: ScreenRoomProps) {
  const room = useRef<ComponentRef<typeof View>>(null);
  const [top, setTop] = useState<number>();
  const measure = () => room.current?.measureInWindow((_x, y) => setTop(Math.round(y)));
  return (
    <View ref={room} style={styles.fill} onLayout={measure}>
      {top === 0 ? <StatusBar animated barStyle={statusBarStyle(ground)} /> : null}
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top ?? 0} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
