import { StyleSheet } from 'react-native';

import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';

import { CardWidget } from './CardWidget';
import { VerticalCard } from './VerticalCard';

/** Tells that the customer's request for a card is being processed. */
export const CreditCardRequestSentWidget = () => (
  <CardWidget title={getText('debit.requestSend')} style={styles.row}>
    <BodyText text={getText('debit.newRequestTC')} style={styles.words} />
    <VerticalCard />
  </CardWidget>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
});
