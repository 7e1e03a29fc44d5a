import { StyleSheet, View } from 'react-native';

import { Title, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

type Props = {
  text: string;
  open: boolean;
  /** Opens the sheet with the other plans. `undefined` when there is no choice. */
  onPress: (() => void) | undefined;
};

/** The number of installments. Pressing it opens the other plans. */
export function QuotaChoice({ text, open, onPress }: Props) {
  const words = <Title text={text} style={styles.text} />;
  if (!onPress) return <View style={styles.box}>{words}</View>;
  return (
    <Touchable aria-expanded={open} onPress={onPress} style={styles.box} testID="MakePaymentScreen.quotas">
      {words}
      <Zivu name={open ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.mineShaft} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    ...frame,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  text: { flex: 1 },
});
