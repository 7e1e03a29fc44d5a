import { useState } from 'react';

import { ModalFooterContainer, MyButton } from '@/components';
import { getText } from '@/i18n/getText';

import { AgreeRow } from '../AgreeRow';

/** The button that confirms an order. The customer has to accept the conditions first. */
export function ConfirmConditionsFooter({ onConfirm }: { onConfirm: () => void }) {
  const [agreed, setAgreed] = useState(false);
  return (
    <ModalFooterContainer>
      <AgreeRow
        agreed={agreed}
        onToggle={() => setAgreed(!agreed)}
        text={getText('acceptConditions')}
        testID="CryptoExchangeConfirmScreen.checkBoxTyC"
      />
      <MyButton
        label={getText('confirm')}
        disabled={!agreed}
        onPressButton={onConfirm}
        testID="CryptoExchangeConfirmScreen.buttonContinue"
      />
    </ModalFooterContainer>
  );
}
