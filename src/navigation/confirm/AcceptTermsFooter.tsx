import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ModalFooterContainer } from '@/components/layout/ModalFooterContainer';
import { CheckRow } from '@/components/selection/CheckRow';
import { getText } from '@/i18n/getText';

type AcceptTermsFooterProps = { checkText: string; onAcceptTyC: () => void };

export function AcceptTermsFooter({ checkText, onAcceptTyC }: AcceptTermsFooterProps) {
  const [accepted, setAccepted] = useState(false);
  return (
    <ModalFooterContainer>
      <CheckRow
        text={checkText}
        isChecked={accepted}
        onPress={() => setAccepted(!accepted)}
        style={styles.check}
      />
      <MyButton fullWidth label={getText('continue')} disabled={!accepted} onPressButton={onAcceptTyC} />
    </ModalFooterContainer>
  );
}

const styles = StyleSheet.create({ check: { justifyContent: 'center' } });
