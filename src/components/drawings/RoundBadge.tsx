import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Font } from '@/constants/Font';
import { Colors } from '@/theme/Colors';

type Props = {
  size: number;
  /** Shown unless there are `children`. */
  letters?: string | undefined;
  children?: ReactNode;
  fill?: string | undefined;
  label?: string | undefined;
  testID?: string | undefined;
};

/** A round badge in place of a company's logo. All look the same, so that none is favoured. */
export function RoundBadge({ size, letters, children, fill = Colors.labelBlue, label, testID }: Props) {
  const shape = { width: size, height: size, borderRadius: size / 2, backgroundColor: fill };
  return (
    <View
      accessible={Boolean(label)}
      accessibilityLabel={label}
      accessibilityRole={label ? 'image' : undefined}
      aria-hidden={!label}
      testID={testID}
      style={[styles.badge, shape]}
    >
      {children ?? (
        <Text allowFontScaling={false} style={[styles.letters, { fontSize: size * 0.29 }]}>
          {letters}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', flexShrink: 0 },
  letters: { fontFamily: Font.semiBold, color: Colors.blueText, includeFontPadding: false },
});
