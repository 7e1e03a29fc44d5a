import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { FieldPage, Heading, MyButton, TextInput } from '@/components';
import { Events } from '@/constants/Events';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import { FontSizes } from '@/theme/FontSizes';

import { CardPaymentBaseComponent } from '../face/CardPaymentBaseComponent';
import { leadsHome } from '../leadsHome';
import type { ModoScreenProps } from '../ModoStackParams';

const kinds = {
  CREDIT: { length: 4, event: Events.MODO.INTENCION_PAGO_QR_CREDITO_CVV },
  DEBIT: { length: 3, event: Events.MODO.INTENCION_PAGO_QR_DEBITO_CVV },
};

/** Asks for the security code printed on the card. */
export function EnterSecurityCodeCardScreen({
  navigation,
  route,
}: ModoScreenProps<'EnterSecurityCodeCardScreen'>) {
  const { data } = route.params;
  const cardType = data.method.card?.card_type ?? 'CREDIT';
  const { length, event } = kinds[cardType];
  const [cvv, setCvv] = useState('');

  function goOn() {
    Analytics.track(event);
    Keyboard.dismiss();
    navigation.navigate('ConfirmPaymentScreen', { data, cvv, cardType });
  }
  const prompt = `${getText('modo.enterSecurityCode')} ${getText(`modo.${cardType}`).toLowerCase()}`;
  return (
    <FieldPage
      foot={
        <MyButton
          label={getText('continue')}
          disabled={cvv.length !== length}
          onPressButton={goOn}
          testID="EnterSecurityCodeCardScreen.buttonContinue"
        />
      }
      testID="OBModoScreen"
    >
      <HoldBack while={leadsHome(route.params)} onBack={goHome} />
      <Heading align="center" text={prompt} style={styles.prompt} />
      <CardPaymentBaseComponent showCvv item={data.method} cvv={cvv} />
      <TextInput
        autoFocus
        aria-label={getText('modo.securityCode')}
        autoComplete="off"
        digits={length}
        value={cvv}
        onChange={setCvv}
        styles={styles.field}
        customTextInputStyle={styles.code}
        testID="EnterSecurityCodeCardScreen.input"
      />
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  prompt: { marginBottom: 24 },
  field: { width: 160, alignSelf: 'center', marginTop: 24 },
  code: { textAlign: 'center', fontFamily: Font.semiBold, fontSize: FontSizes.fontTitle },
});
