import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, CheckBox } from '@/components';
import { getText } from '@/i18n/getText';

/** The box to accept the terms. `onCheckClick` gets its previous state: `true` when the customer clears the box. */
export function AcceptTermsCheck({ onCheckClick }: { onCheckClick: (wasChecked: boolean) => void }) {
  const [isChecked, setChecked] = useState(false);
  const label = getText('acceptTyC');
  function flip() {
    setChecked(!isChecked);
    onCheckClick(isChecked);
  }
  return (
    <View style={styles.row}>
      <CheckBox accessibilityLabel={label} isChecked={isChecked} onClick={flip} />
      <BodyText text={label} onPress={flip} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1, paddingVertical: 12 },
});
