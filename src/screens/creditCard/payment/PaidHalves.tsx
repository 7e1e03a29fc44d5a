import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import { PaymentRow } from './PaymentRow';

type Props = { paid: string; amount: string; failed: string };

/** The result of a payment in two currencies of which only one went through. */
export const PaidHalves = ({ paid, amount, failed }: Props) => (
  <View style={styles.box}>
    <PaymentRow title={paid} isLast={false}>
      <Title text={amount} />
    </PaymentRow>
    <PaymentRow isLast title={failed}>
      <Title color={Colors.banelcoRed} text={getText('paymentCreditCard.failedPayment')} />
    </PaymentRow>
  </View>
);

const styles = StyleSheet.create({
  box: { ...frame, paddingHorizontal: 16 },
});
