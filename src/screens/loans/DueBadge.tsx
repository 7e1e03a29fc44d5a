import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = { text: string; color?: string };

/** The small box at the left of a due: its day, or what became of it. */
export const DueBadge = ({ text, color = Colors.greenGoal2 }: Props) => (
  <View style={[styles.box, color === Colors.greenGoal2 && styles.green]}>
    <SecondLine semiBold align="center" color={color} text={text} />
  </View>
);

const styles = StyleSheet.create({
  box: { minWidth: 68, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8 },
  green: { backgroundColor: 'rgba(0, 191, 98, 0.12)' },
});
