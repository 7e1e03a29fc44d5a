import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  didi: DrawingName;
  label: string;
  /** What a screen reader says in place of a label that is too short. */
  name?: string;
  /** A receipt is being made or handed over. */
  busy: boolean;
  onPress: () => void;
  testID: string;
};

/** Opens or shares the receipt of what was just done. */
export const ReceiptButton = ({ didi, label, name, busy, onPress, testID }: Props) => (
  <Touchable
    accessibilityLabel={name}
    disabled={busy}
    onPress={onPress}
    style={[styles.button, busy && { opacity: 0.3 }]}
    testID={testID}
  >
    <Zivu name={didi} size={32} stroke={Colors.dodgerBlue} />
    <TextView align="center" size={FontSizes.fontMin} color={Colors.mineShaft} text={label} />
  </Touchable>
);

const styles = StyleSheet.create({
  /** At the right, also where it has no room beside the words. */
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 88,
    minHeight: 44,
    marginLeft: 'auto',
  },
});
