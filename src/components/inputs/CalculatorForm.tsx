import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { Chip } from '@/components/texts/Chip';
import { SecondLine } from '@/components/texts/SecondLine';
import type { CurrencyISOData } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { roundAmount } from '@/utils/roundAmount';

import { type Conversion, convertAmount } from './convertAmount';
import { DolarErrorView } from './DolarErrorView';
import { DolarMoneyInput } from './DolarMoneyInput';

type Props = {
  /** The balance of the account that pays. */
  originAvailableBalance: number;
  originCurrency: CurrencyISOData;
  destinationCurrency: CurrencyISOData;
  /** How much of the destination currency one unit of the origin currency buys. */
  conversionOriginToDestinationFactor: number;
  /** Returns what is wrong with the amounts, or an empty text. */
  onValidate: (origin: number, destination: number) => string;
  /** `typed` tells which amount the customer entered; the other one was converted from it. */
  onContinue: (origin: number, destination: number, typed: keyof Conversion) => void;
  /** Rounds the origin amount for display. Default: to the nearest amount in its currency. */
  roundOrigin?: (amount: number) => number;
  /** Shows the rate, between the two amounts. */
  ConversionView?: ReactElement | undefined;
  /** Whether the dollars are settled at once, not after a day. */
  immediate?: boolean | undefined;
  isSale?: boolean | undefined;
  dollarMEPAutomaticAccreditation?: boolean | undefined;
};

/** Maximum number of digits before the decimals, the same as in other amount fields. */
const WHOLE_DIGITS = 8;
const NOTHING = { typed: 'origin', amount: 0 } as const;

/** The content of a page that converts between two currencies. The customer can type either amount. */
export function CalculatorForm({
  originAvailableBalance: balance,
  originCurrency,
  destinationCurrency,
  conversionOriginToDestinationFactor: factor,
  onValidate,
  onContinue,
  roundOrigin = (exact) => roundAmount(exact, originCurrency.precision),
  ConversionView,
  immediate = false,
  isSale = false,
  dollarMEPAutomaticAccreditation = false,
}: Props) {
  const [{ typed, amount }, setEntry] = useState<{ typed: keyof Conversion; amount: number }>(NOTHING);
  const { origin, destination } = convertAmount(typed, amount, factor);
  // Truncated, not rounded, so that the balance always covers it.
  const available = Formatter.round(balance, originCurrency.precision);
  const shown: Conversion = {
    origin: origin === balance ? available : roundOrigin(origin),
    destination: roundAmount(destination, destinationCurrency.precision),
  };
  const error = onValidate(origin, destination);
  // Only operations with dollars have different settlement terms.
  const hasTerms = [originCurrency, destinationCurrency].some(({ isoName }) => isoName === 'USD');
  const term = getText(
    immediate || isSale ? 'dolarMep.accreditationTimeModal.immediate' : 'dolarMep.toTwentyFour',
  );

  const side = (name: keyof Conversion, { symbol, isoName, precision }: CurrencyISOData) => ({
    amount: shown[name],
    currency: symbol,
    nameIso: isoName,
    precision,
    numberLength: WHOLE_DIGITS + 1 + precision,
    isInvalid: error !== '',
    onChange: (value: number) => setEntry({ typed: name, amount: value }),
    onFocusInput: () => setEntry(NOTHING),
  });
  return (
    <View style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[GlobalStyles.card, styles.form]}
        style={styles.scroll}
        testID="CalculatorForm"
      >
        <Chip
          style={styles.balance}
          text={`${getText('coinTransactions.balance')}: ${Formatter.currencyWithSpace(
            available,
            originCurrency.symbol,
            balance === 0 ? 2 : originCurrency.precision,
          )}`}
        />
        <View style={styles.pair}>
          <DolarMoneyInput {...side('origin', originCurrency)} testID="CalculatorForm.originInput" />
          <DolarErrorView error={error} />
        </View>
        {hasTerms ? <SecondLine align="center" text={getText('dolarMep.estimatedQuote', { term })} /> : null}
        {ConversionView}
        <DolarMoneyInput
          {...side('destination', destinationCurrency)}
          testID="CalculatorForm.destinationInput"
        />
        {isSale ? (
          <View style={styles.notice}>
            <View style={styles.words}>
              <BodyText text={getText('dolarMep.saleDisclaimer')} />
              <SecondLine text={getText('dolarMep.saleDisclaimerSubtitle')} />
            </View>
            <Zivu name="alert-circle-outline" size={16} color={Colors.grayAlto2} />
          </View>
        ) : null}
        {hasTerms && !isSale && !dollarMEPAutomaticAccreditation ? (
          <View style={[styles.notice, styles.grey]}>
            <SecondLine color={Colors.mineShaft} text={getText('dolarMep.buyDisclaimer')} />
          </View>
        ) : null}
        <MyButton
          label={getText('coinTransactions.useAll')}
          backgroundColor={Colors.white}
          borderColor={Colors.newGreen}
          fontColor={Colors.newGreen}
          onPressButton={() => setEntry({ typed: 'origin', amount: Math.max(0, balance) })}
          testID="CalculatorForm.buttonApplyAll"
        />
      </ScrollView>
      <MyButton
        label={getText('continue')}
        disabled={error !== '' || origin === 0}
        onPressButton={() => onContinue(origin, destination, typed)}
        testID="CalculatorForm.buttonContinue"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 16 },
  /** Wider than the card, so that its shadow isn't cut off. */
  scroll: { marginHorizontal: -8 },
  form: { gap: 16, padding: 16, marginHorizontal: 8, marginBottom: 8 },
  balance: { alignSelf: 'center' },
  pair: { gap: 4 },
  notice: { ...frame, flexDirection: 'row', gap: 12, padding: 16, backgroundColor: Colors.white },
  grey: { borderColor: Colors.transparent, backgroundColor: Colors.inputBackgroundGray },
  words: { flex: 1, gap: 4 },
});
