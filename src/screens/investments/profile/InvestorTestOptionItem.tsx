import { StyleSheet, View } from 'react-native';

import { SecondLine, TickBox, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

type Props = { label: string; isChosen: boolean; onChoose: () => void };

/** One possible answer. */
export const InvestorTestOptionItem = ({ label, isChosen, onChoose }: Props) => (
  <Touchable
    accessibilityRole="radio"
    accessibilityLabel={label}
    aria-checked={isChosen}
    onPress={onChoose}
    style={styles.row}
    testID="InvestorTestOptionItem"
  >
    <TickBox circle size={18} isChecked={isChosen} />
    <View style={[styles.card, isChosen && styles.chosen]}>
      <SecondLine color={Colors.mineShaft} text={label} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: {
    ...frame,
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: Colors.inputBackgroundGray,
  },
  chosen: { borderColor: Colors.turquoiseGreen, backgroundColor: Colors.white },
});
