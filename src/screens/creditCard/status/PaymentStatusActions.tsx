import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton } from '@/components';
import { getText, type TextKey } from '@/i18n/getText';
import type { CardAmount, CreditCardDetail, CreditCardModel } from '@/services/CreditCardsService.types';
import { isMethodChanging } from '@/services/creditCards/isMethodChanging';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { statementLeft } from '../payment/amountsToPay';
import { Figure } from './Figure';
import { LatePaymentNotice } from './LatePaymentNotice';
import { StatusErrorPanel } from './StatusErrorPanel';
import type { StatementStatus } from './statementStatus';
import { urgency } from './statusLooks';
import { type StatusPresses, useStatusPresses } from './useStatusPresses';

type Props = Omit<StatementStatus, 'postExpiration'> & { creditCard: CreditCardModel };
type Button = { label: TextKey; onPress: () => void; inverted?: boolean };

const ActionButton = ({ label, onPress, inverted = false }: Button) => (
  <MyButton
    inverted={inverted}
    label={getText(label)}
    onPressButton={onPress}
    styles={styles.button}
    testID="PaymentStatusBox.button"
  />
);

type Sum = [label: TextKey, amount: CardAmount];

/** Puts the pesos first, since most people look for them. */
const inBoth = (pesos: CardAmount, dollars: CardAmount): Sum[] => [
  ['currencyNames.ARS', pesos],
  ['currencyNames.USD', dollars],
];

type Sums = { sums: readonly Sum[] };

const SumsRow = ({ sums }: Sums) => (
  <View style={styles.figures}>
    {sums.map(([label, { value, currency }], index) => (
      <Figure
        key={label}
        right={index > 0}
        label={getText(label)}
        amount={Formatter.currency(value, currency)}
        {...(index === 0 && { size: FontSizes.fontTitle })}
      />
    ))}
  </View>
);

const AmountsPanel = ({ sums, ...button }: Button & Sums) => (
  <View style={styles.panel}>
    <LatePaymentNotice />
    <SumsRow sums={sums} />
    <ActionButton {...button} />
  </View>
);

type Paid = {
  detail: CreditCardDetail;
  color: string;
  /** A second button. */
  other?: Button | undefined;
};

const YouPaid = ({ detail, color, other, ...button }: Button & Paid) => (
  <View style={styles.paid}>
    <Figure
      label={getText('creditCardPaymentModal.youPaid')}
      amount={Formatter.currency(detail.totalPaid.value)}
      color={color}
      size={FontSizes.fontBigMedium}
    />
    <View style={styles.beside}>
      <ActionButton {...button} />
    </View>
    {other ? (
      <View style={styles.beside}>
        <ActionButton {...other} />
      </View>
    ) : null}
  </View>
);

/** The amounts due: the minimum, the dollars if there are any, and the total. */
function StatementFigures({ detail }: Pick<Paid, 'detail'>) {
  const { dollars } = statementLeft(detail);
  return (
    <View style={styles.figures}>
      <Figure
        label={getText('creditCardPaymentModal.minimumPayment')}
        amount={Formatter.currency(detail.minimumToPay.value)}
      />
      {dollars.value > 0 ? (
        <Figure
          right
          label={getText('currencyNames.USD')}
          amount={Formatter.currency(dollars.value, dollars.currency)}
        />
      ) : null}
      <Figure
        right
        label={getText('creditCardPaymentModal.fullPayment')}
        amount={Formatter.currency(detail.totalToPay.value)}
        size={FontSizes.fontBigMedium}
      />
    </View>
  );
}

/** The amounts due, together with what the customer has paid. */
const PaymentFiguresPanel = (props: Button & Paid) => (
  <View style={styles.panel}>
    <StatementFigures detail={props.detail} />
    <LatePaymentNotice />
    <YouPaid {...props} />
  </View>
);

const PaidPanel = (props: Button & Paid) => (
  <View style={styles.panel}>
    <LatePaymentNotice />
    <YouPaid {...props} />
  </View>
);

const DebtPanel = () => (
  <View style={styles.panel}>
    <BodyText text={getText('creditCardPaymentModal.weWillContactYou')} />
    <LatePaymentNotice />
  </View>
);

const pay = (presses: StatusPresses): Button => ({
  label: 'creditCardPaymentModal.pay',
  onPress: () => presses.pay('TC_INTENCION_PAGO'),
});
const complete = (presses: StatusPresses): Button => ({
  label: 'creditCardPaymentModal.completePayment',
  onPress: () => presses.pay('TC_INTENCION_COMPLETAR_PAGO'),
});
const advance = (onPress: () => void): Button => ({
  inverted: true,
  label: 'creditCardPaymentModal.advancePayment',
  onPress,
});
const pause = (presses: StatusPresses): Button => ({
  inverted: true,
  label: 'creditCardPaymentModal.pausePayment',
  onPress: presses.pause,
});

/** The amounts of a statement, and the button for the next step, depending on its payment state. */
export function PaymentStatusActions({ paymentStatus, isRestDebited, creditCard, daysToExpiration }: Props) {
  const presses = useStatusPresses(creditCard);
  const { detail, paymentInfo } = creditCard;
  const { pesos, dollars, minimum } = statementLeft(detail);
  switch (paymentStatus) {
    case 'NO_CLOSED_YET':
    case 'NO_CONSUMPTION_BEFORE_EXPIRATION':
    case 'NO_CONSUMPTION_AFTER_EXPIRATION':
      return (
        <AmountsPanel
          sums={inBoth(detail.totalsToPay.ars, detail.totalsToPay.usd)}
          {...advance(presses.advanceInPesos)}
        />
      );
    case 'PAID_AVAILABLE':
      return <AmountsPanel sums={inBoth(pesos, dollars)} {...pay(presses)} />;
    case 'PAID_AUTOMATIC':
      return (
        <AmountsPanel
          sums={
            paymentInfo?.automaticDebit?.debitSize === 'MINIMUM'
              ? [
                  ['creditCardPaymentModal.minimumPayment', minimum],
                  ...(dollars.value > 0 ? [['currencyNames.USD', dollars] satisfies Sum] : []),
                  ['creditCardPaymentModal.fullPayment', pesos],
                ]
              : inBoth(pesos, dollars)
          }
          {...pause(presses)}
        />
      );
    case 'INSUFICIENT_PAID':
      return <PaymentFiguresPanel detail={detail} color={urgency[daysToExpiration]} {...complete(presses)} />;
    case 'PAID_MINIMUN':
      return (
        <PaymentFiguresPanel
          detail={detail}
          color={Colors.newGreen}
          {...complete(presses)}
          other={isRestDebited ? pause(presses) : undefined}
        />
      );
    case 'NO_PAID':
      return <PaymentFiguresPanel detail={detail} color={Colors.orangeAlert} {...pay(presses)} />;
    case 'INSUFICIENT_PAID_EXPIRATED':
      return <PaymentFiguresPanel detail={detail} color={Colors.orangeAlert} {...complete(presses)} />;
    case 'PAID_TOTAL':
    case 'PAYMENT_GREATER_THAN_TOTAL':
      return <PaidPanel detail={detail} color={Colors.newGreen} {...advance(presses.advance)} />;
    case 'IN_DEBT':
      return <DebtPanel />;
    default:
      // The amounts are known; only how they are paid isn't.
      return !paymentInfo || isMethodChanging(paymentInfo) ? (
        <View style={styles.panel}>
          <SumsRow sums={inBoth(pesos, dollars)} />
          <StatusErrorPanel {...presses} reason={paymentInfo ? 'changingMethod' : 'unknownMethod'} />
        </View>
      ) : (
        <StatusErrorPanel {...presses} />
      );
  }
}

const styles = StyleSheet.create({
  panel: { gap: 12 },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    columnGap: 16,
  },
  paid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  beside: { flexGrow: 1 },
  button: { marginTop: 0 },
});
