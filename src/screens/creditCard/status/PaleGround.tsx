import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The text colours with too little contrast on white. */
const PALE: readonly string[] = [Colors.lightGreen, Colors.newGreen, Colors.darkYellow, Colors.warmGray];

/** Gives a text a dark background if its colour can't be read on white. */
export const PaleGround = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={PALE.includes(color) && styles.chip}>{children}</View>
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.blueGoal },
});
