import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { BodyText } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = {
  label?: string;
  children: ReactNode;
  /** Shows the value beside its label, if there is room, instead of below it. */
  inLine?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A white card with one fact about a fund. */
export const Box = ({ label, children, inLine = false, style }: Props) => (
  <View
    accessible={label !== undefined}
    style={[GlobalStyles.card, styles.box, inLine && styles.line, style]}
  >
    {label === undefined ? null : (
      <BodyText
        size={inLine ? FontSizes.fontSubTitle : FontSizes.fontMin}
        color={Colors.newGray}
        text={label}
        style={inLine && styles.label}
      />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 4, padding: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  label: { flexGrow: 1 },
});
