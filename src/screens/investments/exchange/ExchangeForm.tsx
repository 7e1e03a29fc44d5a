import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, Chip, DolarErrorView, DolarMoneyInput, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import Formatter from '@/utils/Formatter';
import { roundAmount } from '@/utils/roundAmount';

import { MepConversionRow } from '../trade/MepConversionRow';
import { checkExchange } from './checkExchange';
import type { Exchange } from './Exchange';
import { type ExchangeAmounts, fromCredit, fromOrigin, NO_AMOUNTS } from './exchangeAmounts';
import { writeExchangePrice } from './writeExchangePrice';

type Props = {
  deal: Omit<Exchange, 'amounts'>;
  amounts: ExchangeAmounts;
  onChange: (amounts: ExchangeAmounts) => void;
  onContinue: () => void;
};

/** The form with both amounts of an exchange. Typing one of them calculates the other. */
export function ExchangeForm({ deal, amounts, onChange, onContinue }: Props) {
  const { origin, destination, terms } = deal;
  const balance = Number(origin.countableBalance);
  const error = checkExchange(amounts, terms, balance);
  const field = {
    precision: 2,
    numberLength: 11, // eight digits and the cents
    isInvalid: error !== '',
    onFocusInput: () => onChange(NO_AMOUNTS),
  };
  return (
    <BorderRadiusCard>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill} contentContainerStyle={styles.form}>
        <Chip
          style={styles.balance}
          text={`${getText('coinTransactions.balance')}: ${Formatter.currency(balance, origin.symbol)}`}
        />
        <View>
          <DolarMoneyInput
            focus
            {...field}
            amount={roundAmount(amounts.origin)}
            currency={origin.symbol}
            nameIso={origin.currency}
            onChange={(amount) => onChange(fromOrigin(amount, terms))}
            testID="ExchangeForm.originInput"
          />
          <DolarErrorView error={error} />
        </View>
        <MepConversionRow conversionInfo={writeExchangePrice(deal)} />
        <DolarMoneyInput
          {...field}
          amount={roundAmount(amounts.credit)}
          currency={destination.symbol}
          nameIso={destination.currency}
          onChange={(amount) => onChange(fromCredit(amount, terms))}
          testID="ExchangeForm.destinationInput"
        />
      </ScrollView>
      <View style={styles.foot}>
        <MyButton
          label={getText('continue')}
          disabled={error !== '' || amounts.origin === 0}
          onPressButton={onContinue}
          testID="ExchangeForm.buttonContinue"
        />
      </View>
    </BorderRadiusCard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { gap: 16, padding: 16 },
  balance: { alignSelf: 'center' },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
