import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Chip, FieldPage, Heading, MoneyInput, MyButton, SecondFactorModal } from '@/components';
import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { CurrencySymbol, symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { CashExtractionService } from '@/services/CashExtractionService';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { findAmountIssue, limitsUntilKnown, usualLimits } from './extractionLimits';
import { extractionSender } from './extractionSender';
import { showExtractionDone } from './showExtractionDone';
import { showExtractionError } from './showExtractionError';
import type { WOCScreenProps } from './WOCStackParams';

/** How much cash somebody is to take out. */
export function WOCMoneyInputScreen({ navigation, route }: WOCScreenProps<'WOCMoneyInputScreen'>) {
  const { account, beneficiary, saveBeneficiary = false } = route.params;
  const [amount, setAmount] = useState(0);
  const [processing, setProcessing] = useState(false);
  const secondFactor = useRef<SecondFactorModalHandle>(null);
  const [order] = useState(() =>
    orderOnce({
      send: extractionSender({ mustSaveContact: saveBeneficiary }),
      onRefused: showExtractionError,
      onAccepted: (_, { amount: ordered }) => showExtractionDone(navigation, ordered),
    }),
  );
  const { answer, loading } = useAnswer({
    about: account?.cbu ?? '',
    ask: async () => account && CashExtractionService.getLimit(account),
    onFailure: noop,
  });

  const balance = account?.amount ?? 0;
  const limits = answer ?? (loading ? limitsUntilKnown : usualLimits);
  const issue = findAmountIssue({ amount, balance, limits });
  const symbol = symbolOf(account?.currency ?? '') ?? CurrencySymbol.ARS;

  async function goOn() {
    Keyboard.dismiss();
    setProcessing(true);
    const token = await secondFactor.current?.getToken();
    if (account && token !== undefined) {
      await order({ account, contact: beneficiary, amount, secondFactor: token });
    }
    setProcessing(false);
  }

  return (
    <>
      <FieldPage
        loading={processing}
        foot={
          <MyButton
            label={getText('continue')}
            disabled={!account || amount === 0 || issue !== undefined}
            onPressButton={() => void goOn()}
            testID="continueExtraction"
          />
        }
        testID="WOCMoneyInputScreen"
      >
        <Heading align="center" text={getText('WOC.howMuch')} />
        <Chip
          text={getText('WOC.amount', { amount: Formatter.currency(balance, symbol) })}
          style={styles.balance}
        />
        <MoneyInput
          focus
          precision={0}
          currency={symbol}
          value={amount}
          isValid={issue !== undefined}
          onChange={({ value }) => setAmount(value)}
          testID="inputExtraction"
        />
        {issue ? <Chip error text={issue} style={styles.issue} /> : null}
      </FieldPage>
      <SecondFactorModal ref={secondFactor} />
    </>
  );
}

const styles = StyleSheet.create({
  balance: { marginTop: 16, marginBottom: 40 },
  issue: { marginTop: 12 },
});
