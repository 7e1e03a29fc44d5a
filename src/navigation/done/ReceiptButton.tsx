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
  /** Label for screen readers, if the visible one is too short to be clear. */
  name?: string;
  /** Whether the receipt is being created, opened or shared. The button is disabled meanwhile. */
  busy: boolean;
  onPress: () => void;
  testID: string;
};

/** A button that opens or shares the receipt of the finished operation. */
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
  /** The left margin keeps the button at the right when it wraps below the text. */
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 88,
    minHeight: 44,
    marginLeft: 'auto',
  },
});
