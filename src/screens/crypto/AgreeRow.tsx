import { StyleSheet } from 'react-native';

import { TextView, TickBox, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { agreed: boolean; onToggle: () => void; text: string; testID: string };

/** A check box with the text that the customer agrees to, which is smaller than in a `CheckRow`. */
export const AgreeRow = ({ agreed, onToggle, text, testID }: Props) => (
  <Touchable role="checkbox" aria-checked={agreed} onPress={onToggle} style={styles.row} testID={testID}>
    <TickBox isChecked={agreed} />
    <TextView size={FontSizes.fontBigMin} color={Colors.mineShaft} style={styles.text} text={text} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 12, minHeight: 44 },
  text: { flexShrink: 1 },
});
