import { StyleSheet, View } from 'react-native';

import { BodyText, CheckBox, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { isAccepted: boolean; onToggle: () => void; onRead: () => void };

/** A checkbox to accept the terms. Pressing the text beside it opens them. */
export const AcceptTerms = ({ isAccepted, onToggle, onRead }: Props) => (
  <View style={styles.row}>
    <CheckBox
      accessibilityLabel={`${getText('ok')} ${getText('termAndCond')}`}
      isChecked={isAccepted}
      onClick={onToggle}
      testID="LoanConfirmScreen.termAndCondCheckBox"
    />
    <Touchable
      accessibilityRole="link"
      onPress={onRead}
      style={styles.words}
      testID="LoanConfirmScreen.terms"
    >
      <BodyText>
        <BodyText text={`${getText('ok')} `} />
        <BodyText color={Colors.dodgerBlue} text={getText('termAndCond')} />
      </BodyText>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, minHeight: 44, justifyContent: 'center' },
});
