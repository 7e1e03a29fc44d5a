import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Chip, FieldPage, Heading, MoneyInput, MyButton, TextView } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import type { FciScreenProps } from '../FciStackParams';
import { useFund } from '../useFund';
import { AmountErrors } from './AmountErrors';
import { checkSubscription, subscriptionLimits } from './checkSubscription';
import { useFundConfirmation } from './useFundConfirmation';

/** How much to put into a fund. */
export function FciEnterAmountInvestScreen({ route }: FciScreenProps<'FciEnterAmountInvestScreen'>) {
  const { species } = route.params.data;
  const [amount, setAmount] = useState(0);
  const { fund, symbol } = useFund(species);
  const items = useStore(({ app }) => app.tenures?.tenure);
  const currency = fund?.currency ?? 'ARS';
  const account = useStore(({ app }) => app.accounts.find((each) => each.currency === currency));
  const balance = Number(account?.countableBalance ?? 0);
  const limits = subscriptionLimits(fund, items);
  const problem = checkSubscription({ ...limits, amount, balance });
  const confirm = useFundConfirmation('subscription', species);
  const minimum = Formatter.currency(limits.minimum, symbol);

  return (
    <FieldPage
      loading={false}
      foot={
        <>
          <TextView
            medium
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.brandBlue}
            text={getText('fci.useAllMoney')}
            onPress={() => setAmount(balance)}
          />
          <MyButton
            label={getText('continue')}
            disabled={amount === 0 || problem !== undefined}
            onPressButton={() => confirm(amount)}
            testID="FciEnterAmountInvestScreen.continue"
          />
        </>
      }
      testID="FciEnterAmountInvestScreen"
    >
      <Heading align="center" text={getText('fci.titleAmountToInvest')} />
      <Chip
        text={`${getText('fci.accountBalance')}: ${Formatter.currency(balance, symbolOf(currency))}`}
        style={styles.balance}
      />
      <MoneyInput
        focus
        roundNumber={false}
        currency={symbol}
        value={amount}
        isValid={problem !== undefined}
        onChange={({ value }) => setAmount(value || 0)}
        testID="FciEnterAmountInvestScreen.amount"
      />
      <AmountErrors
        texts={[
          problem === 'belowMinimum' && getText('fci.minimumInvestmentAmount', { value: minimum }),
          problem === 'overBalance' && getText('coinTransactions.error.insufficientFounds'),
          problem === 'aboveMaximum' && getText('fci.importIsHigherThanPermitted'),
        ]}
      />
    </FieldPage>
  );
}

const styles = StyleSheet.create({ balance: { marginTop: 16, marginBottom: 40 } });
