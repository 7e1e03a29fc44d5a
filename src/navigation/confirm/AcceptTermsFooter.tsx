import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ModalFooterContainer } from '@/components/layout/ModalFooterContainer';
import { CheckBox } from '@/components/selection/CheckBox';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { FontSizes } from '@/theme/FontSizes';

type AcceptTermsFooterProps = { checkText: string; onAcceptTyC: () => void };

export function AcceptTermsFooter({ checkText, onAcceptTyC }: AcceptTermsFooterProps) {
  const [accepted, setAccepted] = useState(false);
  return (
    <ModalFooterContainer>
      <View style={styles.row}>
        <CheckBox
          accessibilityLabel={checkText}
          isChecked={accepted}
          onClick={() => setAccepted(!accepted)}
        />
        <TextView size={FontSizes.fontSubTitle} text={checkText} />
      </View>
      <MyButton fullWidth label={getText('continue')} disabled={!accepted} onPressButton={onAcceptTyC} />
    </ModalFooterContainer>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 44 },
});
