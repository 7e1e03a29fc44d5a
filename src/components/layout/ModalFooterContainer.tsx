import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme/Colors';

type ModalFooterContainerProps = { containerStyle?: StyleProp<ViewStyle>; children: ReactNode };

/** The bar at the bottom of a page, for its final button. */
export function ModalFooterContainer({ containerStyle, children }: ModalFooterContainerProps) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: 24 + bottom }, containerStyle]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
