import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BodyText, CenterModal, CheckRow, MyButton, Notice } from '@/components';
import { Events } from '@/constants/Events';
import { CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import type { CreditCardNavigation } from '../CreditCardStackParams';

/** Explains what happens to a payment ahead of the next statement. The customer can choose not to see it again. */
export function AdvancePaymentModal() {
  const { navigate } = useNavigation<CreditCardNavigation>();
  const visible = useStore(({ app }) => app.showCreditCardAdvancePaymentModal);
  const [isKnown, setKnown] = useState(false);

  function close() {
    AppActions.setShowCreditCardAdvancePaymentModal({ payload: false });
    if (isKnown) storage.setItem(CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL, 'true').catch(noop);
  }
  function advance() {
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_ADELANTAR_PAGO);
    close();
    navigate('PaymentCreditCardHowToPayScreen');
  }

  return (
    <CenterModal visible={visible} onClose={close}>
      <Notice
        title={getText('creditCardAdvancePaymentModal.title')}
        text={getText('creditCardAdvancePaymentModal.subtitle')}
      >
        <BodyText semiBold align="center" text={getText('creditCardAdvancePaymentModal.someAdvantages')} />
        <BodyText align="center" text={getText('creditCardAdvancePaymentModal.listOfAdvantages')} />
        <CheckRow
          size={20}
          text={getText('creditCardAdvancePaymentModal.dontShowAgain')}
          isChecked={isKnown}
          onPress={() => setKnown(!isKnown)}
          style={styles.question}
        />
        <MyButton label={getText('creditCardPaymentModal.advancePayment')} onPressButton={advance} />
        <MyButton inverted label={getText('goBack')} onPressButton={close} />
      </Notice>
    </CenterModal>
  );
}

const styles = StyleSheet.create({ question: { justifyContent: 'center', marginVertical: 4 } });
