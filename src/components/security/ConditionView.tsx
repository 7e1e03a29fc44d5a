import { StyleSheet, View } from 'react-native';

import { StepCircle } from '@/components/progress/StepCircle';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { text: string; checked?: boolean | undefined };

/** One rule of a list that is ticked off while the customer types. */
export const ConditionView = ({ text, checked = false }: Props) => (
  <View
    accessible
    role="checkbox"
    aria-checked={checked}
    aria-disabled
    aria-label={text}
    tabIndex={-1} // a rule can't be pressed, so Tab skips it
    style={styles.row}
  >
    <StepCircle disabled size={16} step={null} checked={checked} />
    <TextView medium size={FontSizes.fontMin} color={Colors.mineShaft} text={text} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
