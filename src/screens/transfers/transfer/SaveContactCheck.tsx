import { StyleSheet, View } from 'react-native';

import { CheckBox, TextView, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = { isChecked: boolean; onToggle: () => void };

/** Keeps a new destination among the contacts. The words can be pressed as well as the box. */
export function SaveContactCheck({ isChecked, onToggle }: Props) {
  const label = getText('transfers.saveContact');
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isChecked}
      onPress={onToggle}
      style={styles.row}
      testID="ConfirmContactInformationScreen.saveContact"
    >
      <View aria-hidden pointerEvents="none">
        <CheckBox rounded accessibilityLabel={label} isChecked={isChecked} onClick={noop} size={20} />
      </View>
      <TextView size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={label} style={styles.label} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1 },
});
