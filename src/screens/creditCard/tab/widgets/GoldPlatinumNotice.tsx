import { StyleSheet } from 'react-native';

import { BodyText, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { CardWidget } from './CardWidget';

/** Tells holders of a gold or platinum card that the bank no longer offers these tiers. */
export const GoldPlatinumNotice = () => (
  <CardWidget style={styles.box}>
    <BodyText
      color={Colors.white}
      text={getText('creditCardPaymentModal.notOfferCardAndPlatinumCard')}
      style={styles.words}
    />
    <Zivu name="alert-circle-outline" size={24} color={Colors.white} />
  </CardWidget>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.newGray },
  words: { flex: 1 },
});
