import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { followKeyboard } from './followKeyboard.web';
import type { ScreenRoomProps } from './ScreenRoom.types';

export function ScreenRoom({ children }: ScreenRoomProps) {
  useEffect(followKeyboard, []);
  return <View style={styles.fill}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
