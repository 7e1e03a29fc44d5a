import { StyleSheet } from 'react-native';

import { BodyText, TickBox, Touchable } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { isChecked: boolean; onToggle: () => void };

/** A checkbox to save a new destination as a contact. Its label can be pressed, too. */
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
      <TickBox rounded isChecked={isChecked} size={20} />
      <BodyText text={label} style={styles.label} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1 },
});
