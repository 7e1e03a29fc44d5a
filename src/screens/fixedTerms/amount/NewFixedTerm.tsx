import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Chip, FieldPage, Heading, LinkText, MoneyInput, MyButton } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { FixedTermService } from '@/services/FixedTermService';
import { usePayingAccount } from '@/services/usePayingAccount';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';
import { currentDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';
import { depositsOf } from '../home/depositsOf';
import { AmountWarnings } from './AmountWarnings';
import { checkFixedTermAmount } from './checkFixedTermAmount';

/** Asks for a deposit's amount. One above the balance or the limit can still be simulated. */
export function NewFixedTerm({ navigation, route }: FixedTermsScreenProps<'NewFixedTerm'>) {
  const { title = '', currency, cbu, capitalSummatory, fromSimulateButton } = route.params;
  const [amount, setAmount] = useState(0);
  const { account, balance } = usePayingAccount(currency, cbu);
  const { answer: running = capitalSummatory } = useAnswer({
    isOptional: true,
    ask: async () => depositsOf(await FixedTermService.pendings(true, currentDay())).capital,
  });
  const limit = useHelp().fixedTerms?.tempStockLimit;
  const symbol = symbolOf(currency) ?? currency;
  const check = checkFixedTermAmount({ amount, balance, limit, running });
  const { isSimulate, exceedsLimit } = check;

  function goOn() {
    if (!account) return;
    Keyboard.dismiss();
    Analytics.track(Events.ACCION_SIMULAR_PF);
    navigation.navigate('SelectFixedTermsDuration', {
      title,
      amountInvestment: amount,
      account,
      isSimulate,
      exceedsLimit,
      fromSimulateButton,
    });
  }

  return (
    <FieldPage
      foot={
        <>
          <MyButton
            label={getText(fromSimulateButton ? 'fixedTerms.pendings.simulateButton' : 'continue')}
            disabled={!account || !check.canContinue}
            onPressButton={goOn}
            testID="NewFixedTerm.continue"
          />
          <LinkText
            align="center"
            color={Colors.brandBlue}
            text={getText('fixedTerms.pendings.useAllMoney')}
            onPress={() => setAmount(Math.max(0, balance))}
          />
        </>
      }
      testID="NewFixedTerm"
    >
      <Heading align="center" text={getText('fixedTerms.pendings.titleAmountToInvest')} />
      <Chip
        text={`${getText('fixedTerms.pendings.balance')}: ${Formatter.currencyWithSpace(balance, symbol)}`}
        style={styles.balance}
      />
      <MoneyInput
        focus
        roundNumber={false}
        currency={symbol}
        value={amount}
        isValid={check.belowMinimum || check.aboveMaximum || check.overBalance || check.overLimit}
        useAll={amount > 0 && amount === balance}
        onChange={({ value }) => setAmount(value)}
        testID="NewFixedTerm.amount"
      />
      <AmountWarnings check={check} symbol={symbol} limit={limit ?? 0} running={running ?? 0} />
    </FieldPage>
  );
}

const styles = StyleSheet.create({ balance: { marginTop: 16, marginBottom: 40 } });
