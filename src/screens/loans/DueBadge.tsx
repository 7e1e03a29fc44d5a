import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = { text: string; isUnpaid?: boolean };

/** The small box at the left of an installment, with its date or its state. */
export const DueBadge = ({ text, isUnpaid = false }: Props) => (
  <View style={[styles.box, isUnpaid ? styles.red : styles.green]}>
    <SecondLine semiBold align="center" color={isUnpaid ? Colors.banelcoRed : '#06562D'} text={text} />
  </View>
);

const styles = StyleSheet.create({
  box: { minWidth: 68, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8 },
  green: { backgroundColor: '#DDF5E8' },
  red: { backgroundColor: 'rgba(255, 65, 65, 0.1)' },
});
