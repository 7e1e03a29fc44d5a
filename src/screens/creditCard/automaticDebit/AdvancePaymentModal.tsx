import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CenterModal, CheckBox, MyButton, Notice, TextView } from '@/components';
import { Events } from '@/constants/Events';
import { CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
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

  const question = getText('creditCardAdvancePaymentModal.dontShowAgain');
  const flip = () => setKnown(!isKnown);
  const small = { size: FontSizes.fontSubTitle, color: Colors.mineShaft };
  return (
    <CenterModal visible={visible} onClose={close}>
      <Notice
        title={getText('creditCardAdvancePaymentModal.title')}
        text={getText('creditCardAdvancePaymentModal.subtitle')}
      >
        <TextView
          semiBold
          align="center"
          {...small}
          text={getText('creditCardAdvancePaymentModal.someAdvantages')}
        />
        <TextView
          align="center"
          {...small}
          text={getText('creditCardAdvancePaymentModal.listOfAdvantages')}
        />
        <View style={styles.question}>
          <CheckBox isChecked={isKnown} onClick={flip} accessibilityLabel={question} size={20} />
          <TextView {...small} text={question} onPress={flip} style={styles.text} />
        </View>
        <MyButton label={getText('creditCardPaymentModal.advancePayment')} onPressButton={advance} />
        <MyButton inverted label={getText('goBack')} onPressButton={close} />
      </Notice>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginVertical: 16,
  },
  text: { flexShrink: 1 },
});
