import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { CardPaymentParams } from '../CreditCardStackParams';
import { StatementPaymentBox } from './StatementPaymentBox';
import { StatementTotalsBox } from './StatementTotalsBox';

type Props = CardPaymentParams & { creditCards: readonly CreditCardModel[] };

/** The statement's amounts that help the customer to choose how much to pay. They depend on the kind of payment. */
export function StatementOfPayment({
  paymentType,
  advancePayment = false,
  amountPesos,
  amountDollars,
  creditCards,
}: Props) {
  if (paymentType === 'USD')
    return (
      <StatementPaymentBox
        hideOnlyArs
        isWarningMessageVisible
        creditCards={creditCards}
        amountDollars={amountDollars}
      />
    );
  if (paymentType === 'PESOS' && advancePayment)
    return (
      <StatementPaymentBox
        hideAmounts
        creditCards={creditCards}
        textDescription={getText('paymentCreditCard.textAdvancePaymentBoxInfo')}
      />
    );
  if (paymentType === 'PESOS')
    return (
      <StatementPaymentBox
        hideOnlyArs
        showMinimumPay
        creditCards={creditCards}
        amountPesos={amountPesos}
        styleContainer={styles.bare}
      />
    );
  return (
    <>
      <StatementTotalsBox
        amountPesos={amountPesos}
        amountDollars={amountDollars}
        isSubtitleVisible={false}
        isWarningMessageVisible={false}
      />
      <View style={styles.note}>
        <TextView
          size={FontSizes.fontMin}
          color={Colors.mineShaft}
          text={getText('paymentCreditCard.calculatorTotalInfo')}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bare: { paddingVertical: 0, paddingHorizontal: 0, borderWidth: 0, backgroundColor: Colors.transparent },
  note: {
    alignSelf: 'stretch',
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
