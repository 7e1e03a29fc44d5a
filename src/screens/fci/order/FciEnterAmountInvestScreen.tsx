import { useState } from 'react';

import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { usePayingAccount } from '@/services/usePayingAccount';
import { useStore } from '@/store/useStore';
import Formatter from '@/utils/Formatter';

import type { FciScreenProps } from '../FciStackParams';
import { useFund } from '../useFund';
import { checkSubscription, subscriptionLimits } from './checkSubscription';
import { FundAmountPage } from './FundAmountPage';
import { useFundConfirmation } from './useFundConfirmation';

/** Asks how much to put into a fund. */
export function FciEnterAmountInvestScreen({ route }: FciScreenProps<'FciEnterAmountInvestScreen'>) {
  const { species } = route.params.data;
  const [amount, setAmount] = useState(0);
  const { fund, symbol } = useFund(species);
  const items = useStore(({ app }) => app.tenures?.tenure);
  const currency = fund?.currency ?? 'ARS';
  const { balance, spendable } = usePayingAccount(currency);
  const limits = subscriptionLimits(fund, items);
  const problem = checkSubscription({ ...limits, amount, balance: spendable });
  const confirm = useFundConfirmation('subscription', species);
  const problems = {
    belowMinimum: getText('fci.minimumInvestmentAmount', {
      value: Formatter.currency(limits.minimum, symbol),
    }),
    overBalance: getText('coinTransactions.error.insufficientFounds'),
    aboveMaximum: getText('fci.importIsHigherThanPermitted'),
  };

  return (
    <FundAmountPage
      question={getText('fci.titleAmountToInvest')}
      note={`${getText('fci.accountBalance')}: ${Formatter.currency(balance, symbolOf(currency))}`}
      problem={problem && problems[problem]}
      currency={symbol}
      value={amount}
      onChange={setAmount}
      all={{ label: getText('fci.useAllMoney'), amount: balance }}
      onContinue={confirm}
      testID="FciEnterAmountInvestScreen"
    />
  );
}
