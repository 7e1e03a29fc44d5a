import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { BodyText, Chip, FieldPage, Heading, MoneyInput, MyButton, RetryLink } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { usePayingAccount } from '@/services/usePayingAccount';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import type { Schedule, TransferScreenProps } from '../TransferStackParams';
import { AmountNote } from './AmountNote';
import { checkTransferAmount } from './checkTransferAmount';
import { transferConfirmation } from './transferConfirmation';
import { useTransferTerms } from './useTransferTerms';

/** The page that asks for the amount of a transfer. */
export function TransferScreen({ navigation, route }: TransferScreenProps<'TransferScreen'>) {
  const { destination, originAccount: chosen, repeatedAmount = 0, scheduledTransfer = false } = route.params;
  const [amount, setAmount] = useState(repeatedAmount);
  const [schedule, keepSchedule] = useState<Schedule>();
  const currency = chosen?.currency ?? destination.currency;
  const { account: originAccount, balance, spendable } = usePayingAccount(currency, chosen?.cbu);
  // If the limit couldn't be loaded, the balance stands in for it.
  const { reasons, available = spendable, loading, failed, askAgain } = useTransferTerms(originAccount);

  const symbol = symbolOf(currency);
  const { issue, blocked } = checkTransferAmount({
    amount,
    balance: spendable,
    available,
    scheduled: scheduledTransfer && originAccount !== undefined, // nobody can fund an account that they don't have
  });
  const isKnown = scheduledTransfer || !failed;

  function goOn() {
    if (!originAccount) return;
    Keyboard.dismiss();
    const transfer = { ...route.params, originAccount, amount };
    if (scheduledTransfer)
      navigation.navigate('ScheduledTransferScreen', { ...transfer, schedule, keepSchedule });
    else
      navigation.navigate('TransfersConfirmScreen', {
        dataScreen: transferConfirmation({ transfer, reasons, navigation }),
      });
  }

  return (
    <FieldPage
      loading={loading && !scheduledTransfer} // the limit counts on a later day, and the next page asks for the reason
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!originAccount || !amount || blocked || !isKnown}
          onPressButton={goOn}
          testID="TransferScreen.buttonContinue"
        />
      }
      testID="TransferScreen"
    >
      <Heading
        align="center"
        text={getText('transfers.howMuchYouWantSend')}
        testID="TransferScreen.AmountToTransferText"
      />
      <BodyText
        align="center"
        text={getText('transfers.transferTo', { name: capitalizeWords(destination.contactName).trim() })}
      />
      <Chip
        text={`${getText('transfers.balance')}: ${Formatter.currency(balance, symbol)}`}
        style={styles.balance}
      />
      <MoneyInput
        focus
        roundNumber={false}
        currency={symbol}
        value={amount}
        initialValue={repeatedAmount}
        isValid={isKnown && blocked}
        onChange={({ value }) => setAmount(value)}
        testID="TransferScreen.inputAmount"
      />
      {isKnown ? (
        <AmountNote issue={issue} limit={Formatter.currency(available, symbol)} />
      ) : (
        <RetryLink onPress={askAgain} />
      )}
    </FieldPage>
  );
}

const styles = StyleSheet.create({ balance: { marginTop: 16, marginBottom: 40 } });
