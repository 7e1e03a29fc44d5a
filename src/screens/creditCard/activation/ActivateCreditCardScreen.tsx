import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldPage, Heading, MyButton } from '@/components';
import { SecondFactorCodeInput } from '@/components/security/SecondFactorCodeInput';
import { getText } from '@/i18n/getText';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { activateOnce } from './activateOnce';

const LENGTH = 4;

/** Whoever holds the card can read its last digits. */
export function ActivateCreditCardScreen({
  navigation,
  route: { params },
}: CreditCardScreenProps<'ActivateCreditCardScreen'>) {
  const [digits, setDigits] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [loading, setLoading] = useState(false);
  const [activate] = useState(() => activateOnce(navigation, params));

  async function send() {
    const last = params.creditCard.detail.mask?.trim().slice(-LENGTH);
    if (last !== digits) return setWrong(true);
    setLoading(true);
    await activate(digits);
    setLoading(false);
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('activate')}
          disabled={digits.length < LENGTH}
          onPressButton={() => void send()}
          testID="ActivateCreditCardScreen.buttonActivate"
        />
      }
      testID="ActivateCreditCardScreen"
    >
      <Heading align="center" accessibilityRole="header" text={getText('credit.enterDigits')} />
      <View style={styles.code}>
        <SecondFactorCodeInput
          length={LENGTH}
          mask="____"
          error={isWrong}
          resetError={() => setWrong(false)}
          onCodeChange={setDigits}
          styleTextInput={styles.digits}
        />
      </View>
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  code: { alignSelf: 'stretch', marginTop: 24 },
  /** The last digit has its space, too. */
  digits: { minHeight: 88, fontSize: 45, letterSpacing: 25, paddingLeft: 33 },
});
