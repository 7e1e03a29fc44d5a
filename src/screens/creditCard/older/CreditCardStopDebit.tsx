import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppPicture, BodyText, FieldPage, MyButton, StepIndicator } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useLoading } from '@/utils/useLoading';

import { pauseOnce } from '../automaticDebit/pauseOnce';
import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { showCardDone } from '../showCardDone';

/** Pauses the automatic debit of this statement, on a page of its own. */
export default function CreditCardStopDebit({
  navigation,
  route,
}: CreditCardScreenProps<'CreditCardStopDebit'>) {
  const { loading, waitFor } = useLoading();

  function end() {
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_STOP_DEBIT);
    showCardDone(navigation);
  }
  const [pause] = useState(() => pauseOnce(route.params.token, end));

  return (
    <FieldPage
      loading={loading}
      foot={<MyButton label={getText('confirm')} onPressButton={() => waitFor(pause())} />}
      testID="CreditCardStopDebit"
    >
      <StepIndicator steps={2} currentStep={0} style={styles.steps} />
      <AppPicture name="ic_pay_credit" size={96} />
      <BodyText align="center" text={getText('creditCardStopDebit.subtitle')} style={styles.text} />
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  steps: { alignSelf: 'stretch', marginBottom: 24 },
  text: { marginTop: 16 },
});
