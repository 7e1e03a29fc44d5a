import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, Loader } from '@/components';
import { getText } from '@/i18n/getText';
import type { PaymentReceiptEntry } from '@/services/CreditCardsService.types';

import { PayConstancyItem } from './PayConstancyItem';

type Props = {
  loading: boolean;
  error: boolean;
  payments: readonly PaymentReceiptEntry[];
  onPress: (payment: PaymentReceiptEntry) => void;
};

/** The payments of a month, side by side. */
export function PayConstancyList({ loading, error, payments, onPress }: Props) {
  if (loading)
    return (
      <View style={styles.room}>
        <Loader visible />
      </View>
    );
  if (error || payments.length === 0)
    return (
      <View style={styles.room}>
        <BodyText
          align="center"
          text={getText(
            error ? 'creditCardStatements.errorGetPayConstancy' : 'creditCardStatements.noPayConstancy',
          )}
        />
      </View>
    );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
      {payments.map((payment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a payment is its place
        <PayConstancyItem key={index} payment={payment} onPress={() => onPress(payment)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  room: { minHeight: 96, justifyContent: 'center', padding: 16 },
  /** The shadows need room inside. */
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
