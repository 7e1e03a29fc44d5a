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
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { roundAmount } from '@/utils/roundAmount';

import { type Conversion, convertAmount } from './convertAmount';
import { DolarErrorView } from './DolarErrorView';
import { DolarMoneyInput } from './DolarMoneyInput';

type Props = {
  /** What the paying account holds. */
  originAvailableBalance: number;
  originCurrency: CurrencyISOData;
  destinationCurrency: CurrencyISOData;
  /** What one gets for a unit of what one gives. */
  conversionOriginToDestinationFactor: number;
  /** What is wrong with these amounts; an empty text when nothing is. */
  onValidate: (origin: number, destination: number) => string;
  /** `typed` is the amount that the customer chose; the other one follows from it. */
  onContinue: (origin: number, destination: number, typed: keyof Conversion) => void;
  /** The rate, between the two amounts. */
  ConversionView?: ReactElement | undefined;
  /** Settled at once, not in a day. */
  immediate?: boolean | undefined;
  isSale?: boolean | undefined;
  dollarMEPAutomaticAccreditation?: boolean | undefined;
};

/** As many as everywhere else an amount is typed. */
const WHOLE_DIGITS = 8;
const NOTHING = { typed: 'origin', amount: 0 } as const;

/** The whole of a page: converts while one types, whichever of the two amounts one knows. */
export function CalculatorForm({
  originAvailableBalance: balance,
  originCurrency,
  destinationCurrency,
  conversionOriginToDestinationFactor: factor,
  onValidate,
  onContinue,
  ConversionView,
  immediate = false,
  isSale = false,
  dollarMEPAutomaticAccreditation = false,
}: Props) {
  const [{ typed, amount }, setEntry] = useState<{ typed: keyof Conversion; amount: number }>(NOTHING);
  const amounts = convertAmount(typed, amount, factor);
  const { origin, destination } = amounts;
  // Cut, not rounded: all of it can be given.
  const available = Formatter.round(balance, originCurrency.precision);
  const error = onValidate(origin, destination);
  // Only dollars are settled in one of several terms.
  const hasTerms = [originCurrency, destinationCurrency].some(({ isoName }) => isoName === 'USD');
  const term = getText(
    immediate || isSale ? 'dolarMep.accreditationTimeModal.immediate' : 'dolarMep.toTwentyFour',
  );

  const side = (name: keyof Conversion, { symbol, isoName, precision }: CurrencyISOData) => ({
    amount: name === 'origin' && origin === balance ? available : roundAmount(amounts[name], precision),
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
          onPressButton={() => setEntry({ typed: 'origin', amount: balance })}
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
  /** Wider than the card, or it would cut its shadow. */
  scroll: { marginHorizontal: -8 },
  form: { gap: 16, padding: 16, marginHorizontal: 8, marginBottom: 8 },
  balance: { alignSelf: 'center' },
  pair: { gap: 4 },
  notice: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  grey: { borderColor: Colors.transparent, backgroundColor: Colors.inputBackgroundGray },
  words: { flex: 1, gap: 4 },
});
