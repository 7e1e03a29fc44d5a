import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, MoneyInput, MyButton } from '@/components';
import { announced } from '@/components/layout/announced';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

type Props = {
  visible: boolean;
  onClose: () => void;
  amountSelected: number;
  /** The currency's code, such as "ARS". */
  currencySelected: string;
  setAmountSelected: (amount: number) => void;
  countableBalance: number;
};

/** A sheet to change the amount. Closing it in any way accepts the typed amount, unless that is 0. */
export function ScheduledTransferAmountModal({
  visible,
  onClose,
  amountSelected,
  currencySelected,
  setAmountSelected,
  countableBalance,
}: Props) {
  const [amount, setAmount] = useState(amountSelected);
  const symbol = symbolOf(currencySelected);

  function close() {
    Keyboard.dismiss();
    if (amount > 0) setAmountSelected(amount);
    onClose();
  }

  return (
    <BottomModal showGreyHeader visible={visible} onClose={close} testID="ScheduledTransferAmountModal">
      <View style={styles.content}>
        <Heading align="center" text={getText('transfers.howMuchYouWantSend')} />
        <BodyText
          align="center"
          color={Colors.newGray}
          text={`${getText('transfers.balance')}: ${Formatter.currency(countableBalance, symbol)}`}
        />
        <View>
          <MoneyInput
            focus
            roundNumber={false}
            currency={symbol}
            value={amount}
            initialValue={amountSelected}
            isValid={amount === 0}
            onChange={({ value }) => setAmount(value)}
            testID="TransferScreen.inputAmount"
          />
          <View {...announced}>
            {amount === 0 ? (
              <BodyText
                align="center"
                color={Colors.banelcoRed}
                text={getText('transfers.enterAnAmount')}
                style={styles.note}
              />
            ) : null}
            {exceeds(amount, countableBalance) ? (
              <BodyText
                align="center"
                color={Colors.newGray}
                text={getText('transfers.warningScheduledTransfer')}
                style={styles.note}
              />
            ) : null}
          </View>
        </View>
        <MyButton
          label={getText('continue')}
          disabled={amount === 0}
          onPressButton={close}
          testID="TransferScreen.buttonContinue"
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  note: { marginTop: 12 },
});
