import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldPage, Heading, MyButton } from '@/components';
import { SecondFactorCodeInput } from '@/components/security/SecondFactorCodeInput';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';

import type { CreditCardScreenProps } from '../../CreditCardStackParams';
import { activateOnce } from './activateOnce';

const LENGTH = 4;

/** Whoever holds the card can read its last digits. */
export function ActivateDebitScreen({ navigation, route }: CreditCardScreenProps<'ActivateDebitScreen'>) {
  const { token } = route.params.debitCard;
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const [digits, setDigits] = useState('');
  const [digitsError, setDigitsError] = useState(false);
  const [loading, setLoading] = useState(false);
  const activate = useRef<ReturnType<typeof activateOnce>>(undefined);

  async function confirm() {
    Analytics.track(Events.DEBITO.ACCION_ACTIVAR_DEBITO);
    const onWrongDigits = () => setDigitsError(true);
    activate.current ??= activateOnce(navigation, { account, token, onWrongDigits });
    setLoading(true);
    await activate.current(digits);
    setLoading(false);
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('confirm')}
          disabled={digits.length < LENGTH}
          onPressButton={() => void confirm()}
          testID="ActivateDebitScreen.buttonConfirm"
        />
      }
      testID="ActivateDebitScreen"
    >
      <HoldBack while={loading} />
      <Heading align="center" accessibilityRole="header" text={getText('debit.enterDigits')} />
      <View style={styles.code}>
        <SecondFactorCodeInput
          length={LENGTH}
          mask="----"
          error={digitsError}
          resetError={() => setDigitsError(false)}
          onCodeChange={setDigits}
        />
      </View>
    </FieldPage>
  );
}

const styles = StyleSheet.create({ code: { alignSelf: 'stretch', marginTop: 24 } });
