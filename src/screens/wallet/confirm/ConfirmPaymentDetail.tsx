import { StyleSheet, View } from 'react-native';

import { BodyText, DetailRow, MiniCardImage, Title } from '@/components';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

import { type ModoPaymentData, totalToPay } from '../ModoPaymentData';
import { quotaLine } from '../methods/plans';
import { WithoutInterest } from '../methods/WithoutInterest';

type Props = ModoPaymentData & { numberAccount: string };

const words = { ACCOUNT: 'modo.debitOnAccount', DEBIT: 'modo.cash' } as const;
const names = { DEBIT: 'modo.debitVisa', CREDIT: 'modo.creditAmex' } as const;

/** The total, the installments and the payment method. */
export function ConfirmPaymentDetail({ numberAccount, ...payment }: Props) {
  const { paymentDetails, method, plan } = payment;
  const { kind, card } = method;
  const total = totalToPay(payment);
  return (
    <View style={styles.box}>
      <Title text={getText('modo.detailOfPayment')} style={styles.title} />
      <DetailRow
        title={getText('modo.amountToPay')}
        description={Formatter.currencyWithSpace(total, paymentDetails.currency)}
        descriptionStyle={styles.amount}
      />
      <DetailRow
        title={getText('modo.wayToPay')}
        description={kind === 'CREDIT' ? plan && quotaLine(plan) : getText(words[kind])}
      />
      {plan?.total_amount === paymentDetails.total_amount ? (
        <View style={styles.badge}>
          <WithoutInterest outlined />
        </View>
      ) : null}
      <View style={styles.method}>
        <View style={styles.name}>
          <BodyText color={Colors.newGray} text={getText('modo.methodToPay')} />
          <Title
            text={kind === 'ACCOUNT' ? `${getText('modo.ctaN')}: ${numberAccount}` : getText(names[kind])}
          />
        </View>
        <MiniCardImage
          isCreditCard={kind === 'CREDIT'}
          isCACard={kind === 'ACCOUNT'}
          segment={card?.card_brand?.toUpperCase()}
          lastDigits={card?.last_digits}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...frame, alignSelf: 'stretch', padding: 16 },
  title: { marginBottom: 4 },
  amount: { fontFamily: Font.bold, color: Colors.greenGoal2 },
  badge: { alignItems: 'flex-end', marginBottom: 8 },
  method: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 8,
  },
  name: { flexGrow: 1, flexBasis: 120, gap: 4 },
});
