import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, CheckBox, SecondLine, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';

type Props = { isAccepted: boolean; onToggle: () => void };

/** A checkbox to accept the affidavit. Its label opens the text or, if the bank has none, also ticks the box. */
export function Affidavit({ isAccepted, onToggle }: Props) {
  const [isOpen, setOpen] = useState(false);
  const flip = () => setOpen(!isOpen);
  const label = getText('acceptDDJJ');
  const text = SessionStore.help.fixedTerms?.legalText;
  return (
    <View>
      <View style={styles.row}>
        <CheckBox
          accessibilityLabel={label}
          isChecked={isAccepted}
          onClick={onToggle}
          testID="FixedTermConfirmScreen.affidavit"
        />
        <Touchable
          aria-expanded={text ? isOpen : undefined}
          onPress={text ? flip : onToggle}
          style={styles.label}
        >
          <BodyText text={label} style={styles.words} />
          {text ? (
            <Zivu name={isOpen ? 'chevron-down' : 'chevron-right'} size={24} color={Colors.mineShaft} />
          ) : null}
        </Touchable>
      </View>
      {isOpen ? <SecondLine text={text} onPress={flip} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  words: { flex: 1 },
});
