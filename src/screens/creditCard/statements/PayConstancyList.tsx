import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, Loader, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import type { PaymentReceiptEntry } from '@/services/CreditCardsService.types';

import { PayConstancyItem } from './PayConstancyItem';
import type { useGetReceiptOfPayments } from './useGetReceiptOfPayments';

type Props = {
  payments: ReturnType<typeof useGetReceiptOfPayments>;
  onPress: (payment: PaymentReceiptEntry) => void;
};

/** The payments of a month, side by side. */
export function PayConstancyList({ payments: { answer, loading, askAgain }, onPress }: Props) {
  if (!answer)
    return <View style={styles.room}>{loading ? <Loader visible /> : <RetryLink onPress={askAgain} />}</View>;
  if (answer.length === 0)
    return (
      <View style={styles.room}>
        <BodyText align="center" text={getText('creditCardStatements.noPayConstancy')} />
      </View>
    );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
      {answer.map((payment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the items have no state
        <PayConstancyItem key={index} payment={payment} onPress={() => onPress(payment)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  room: { minHeight: 96, justifyContent: 'center', padding: 16 },
  /** Leaves room for the shadows, which the list would cut off. */
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
