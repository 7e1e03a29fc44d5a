import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SecondLine, Zivu } from '@/components';
import { spokenSign } from '@/components/texts/spokenSign';
import { Colors } from '@/theme/Colors';

type Props = {
  text: string;
  background: string;
  color?: string;
  /** Whether the value went up or down. */
  arrow?: 'up' | 'down' | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A colored label with a word or a number. */
export const Pill = ({ text, background, color = Colors.mineShaft, arrow, style }: Props) => (
  <View style={[styles.pill, { backgroundColor: background }, style]}>
    {arrow ? <Zivu name={arrow} size={16} stroke={color} /> : null}
    <SecondLine
      {...(arrow === 'down' && spokenSign(`-${text}`))}
      medium
      color={color}
      text={text}
      style={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 16,
  },
  text: { flexShrink: 1 },
});
