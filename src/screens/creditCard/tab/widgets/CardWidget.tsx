import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = {
  title?: string;
  /** Whether the box is dark, as offers are. */
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A box of the cards tab, perhaps under a title of its own. */
export const CardWidget = ({ title, dark = false, style, children }: Props) => (
  <View style={styles.room}>
    {title ? <Title accessibilityRole="header" text={title} /> : null}
    <View style={[GlobalStyles.card, styles.box, dark && styles.dark, style]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  room: { gap: 8, marginHorizontal: 24 },
  box: { gap: 12, padding: 16 },
  dark: { backgroundColor: Colors.mineShaft },
});
