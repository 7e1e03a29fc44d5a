import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Chip, FieldPage, MoneyInput, MyButton, TextView } from '@/components';
import { AmountProblem } from '@/components/inputs/AmountProblem';
import { EnumCurrency } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { usePayingAccount } from '@/services/usePayingAccount';
import { Colors } from '@/theme/Colors';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';
import { unbroken } from '@/utils/texts';

import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';

const { ARS } = EnumCurrency;

/** The page that asks for an amount, when a company has no invoice or the customer pays another amount. */
export function InputPaymentAmountScreen({
  navigation,
  route,
}: PaymentsPMCScreenProps<'InputPaymentAmountScreen'>) {
  const { organization, client_id } = route.params;
  const { balance, spendable } = usePayingAccount(ARS);
  const [amount, setAmount] = useState(0);
  const isTooMuch = exceeds(amount, spendable);

  function goOn() {
    Keyboard.dismiss();
    Analytics.track(Events.PMC.PAGAR_SERVICIO_MONTO);
    navigation.navigate('ConfirmPaymentScreen', {
      organization,
      invoice: {
        amount,
        annual: organization.has_annual_billing,
        client_id,
        company: organization,
        currency: ARS,
        due_date: '',
        invoice_id: '',
        screen_description: '',
      },
    });
  }
  return (
    <FieldPage
      foot={
        <MyButton
          label={getText('continue')}
          disabled={amount <= 0 || isTooMuch}
          onPressButton={goOn}
          testID="InputPaymentAmountScreen.buttonContinue"
        />
      }
      testID="InputPaymentAmountScreen"
    >
      <TextView
        bold
        align="center"
        color={Colors.mineShaft}
        text={getText('payments.pmc.insertPaymentAmount')}
      />
      <Chip
        text={`${getText('payments.pmc.availableBalance')} ${unbroken(Formatter.currencyWithSpace(balance, ARS))}`}
        style={styles.balance}
      />
      <MoneyInput
        focus
        roundNumber={false}
        currency={ARS}
        value={amount}
        aria-invalid={isTooMuch}
        onChange={({ value }) => setAmount(value)}
        testID="PaymentScreenFinalMoneyInput"
      />
      <AmountProblem text={isTooMuch ? getText('payments.pmc.insufficientFounds') : undefined} />
    </FieldPage>
  );
}

const styles = StyleSheet.create({ balance: { marginTop: 16, marginBottom: 40 } });
