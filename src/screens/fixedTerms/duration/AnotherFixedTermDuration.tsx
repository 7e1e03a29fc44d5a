import { useState } from 'react';
import { Keyboard } from 'react-native';

import { BodyText, FieldPage, MoneyInput, MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { FixedTermService } from '@/services/FixedTermService';
import type { FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { AppActions, storedApp } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';

/** Adds simulated terms to the list. */
function add(rows: FixedTermSimulationRow[]) {
  if (rows.length === 0) throw new Error('The bank offers no such term');
  const own = rows.map((row) => ({ ...row, special: true }));
  AppActions.setFixedTerms({ fixedTerms: [...storedApp().fixedTerms, ...own] });
}

/** Asks for a term that isn't in the list, in days. */
export function AnotherFixedTermDuration({
  navigation,
  route,
}: FixedTermsScreenProps<'AnotherFixedTermDuration'>) {
  const { amountInvestment: capital, account } = route.params;
  const [term, setTerm] = useState(0);
  const { loading, waitFor } = useLoading();

  function simulate() {
    Keyboard.dismiss();
    Analytics.track(Events.ACCION_SIMULAR_PF);
    const question = { capital, currencyCode: account.currency, term };
    // The list may show another amount by the time that the answer comes.
    whileHere(waitFor(FixedTermService.multipleSimulate(question)))
      .then(add)
      .then(() => navigation.goBack(), showGenericError);
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('fixedTerms.pendings.simulateButton')}
          disabled={term < 30 || term > 365}
          onPressButton={simulate}
          testID="AnotherFixedTermDuration.simulate"
        />
      }
      testID="AnotherFixedTermDuration"
    >
      <MoneyInput
        focus
        withBorder
        currency=""
        precision={0}
        numberLength={3}
        label={getText('fixedTerms.constitution.step5.titleFixedTerms')}
        value={term}
        onChange={({ value }) => setTerm(value)}
        testID="AnotherFixedTermDuration.term"
      />
      <BodyText text={getText('fixedTerms.pendings.validTerms')} style={{ marginTop: 16 }} />
    </FieldPage>
  );
}
