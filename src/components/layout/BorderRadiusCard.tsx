import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';

type Props = {
  children?: ReactNode;
  /** Style of the background, visible behind the rounded corners. */
  style?: StyleProp<ViewStyle>;
  /** Style of the body. */
  customStyle?: StyleProp<ViewStyle>;
};

/** The body of a screen under a blue header. */
export function BorderRadiusCard({ children, style, customStyle }: Props) {
  return (
    <View style={[styles.ground, style]}>
      <View style={[styles.body, customStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.dodgerBlue },
  body: {
    flex: 1,
    paddingTop: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.cardBackgroundGray,
    overflow: 'hidden',
  },
});
