import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

import type { CardPaymentParams } from '../CreditCardStackParams';
import { MiniCard } from './MiniCard';
import { PaymentRow } from './PaymentRow';
import { amountRows, debitAccountText, debtText, methodToPayText, noteOf } from './summaryOf';

type Props = { payment: CardPaymentParams; card: CreditCardModel | undefined; minimum: number };

const value = { size: FontSizes.fontSubTitle, color: Colors.mineShaft };

const Box = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.box}>
    <TextView semiBold accessibilityRole="header" {...value} text={title} />
    {children}
  </View>
);

/** Everything about a payment that is to be checked before the money moves. */
export function PaymentSummary({ payment, card, minimum }: Props) {
  const [intro, debt] = debtText(payment);
  const amounts = amountRows(payment, minimum);
  const note = noteOf(payment);
  const isBoth = payment.paymentType === 'PESOS_USD';
  return (
    <View style={styles.summary}>
      <Box title={getText('paymentCreditCard.detailPay')}>
        <PaymentRow title={getText('paymentCreditCard.cardToPay')} isLast={false}>
          <MiniCard segment={card?.segment} mask={card?.detail.mask} />
        </PaymentRow>
        <PaymentRow title={getText('paymentCreditCard.debtToPay')} isLast={false}>
          <TextView align="right" {...value}>
            {intro}
            <TextView bold {...value} text={debt} />
          </TextView>
        </PaymentRow>
        <PaymentRow title={getText('paymentCreditCard.formPay')} isLast={false}>
          <TextView medium {...value} text={methodToPayText(payment.methodToPay)} />
        </PaymentRow>
        <PaymentRow isLast title={getText('paymentCreditCard.debitAccount')}>
          <TextView medium {...value} text={debitAccountText(payment.methodToPay)} />
        </PaymentRow>
      </Box>
      <Box title={getText(isBoth ? 'paymentCreditCard.distPay' : 'paymentCreditCard.youPay')}>
        {amounts.map(({ title, note: rowNote, amount, isTotal = false }, index) => (
          <PaymentRow key={title} title={title} note={rowNote} isLast={index === amounts.length - 1}>
            <BodyText
              bold={isTotal || amounts.length === 1}
              medium
              color={isTotal || amounts.length === 1 ? Colors.greenGoal2 : Colors.mineShaft}
              text={amount}
            />
          </PaymentRow>
        ))}
      </Box>
      {note ? <SecondLine text={note} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  box: { ...frame, padding: 16, paddingBottom: 8, backgroundColor: Colors.white },
});
