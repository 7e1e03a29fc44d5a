import { StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { color: string; text?: string | undefined };

/** A band on blue about a card that is no more, or is no longer offered. */
export const CanceledCardNotice = ({
  color,
  text = getText('creditCardPaymentModal.youCanceledYourCard'),
}: Props) => (
  <View style={styles.band}>
    <TextView size={FontSizes.fontMin} color={color} text={text} style={styles.text} />
    <Zivu name="alert-circle-outline" size={18} color={Colors.white} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 12,
    // In line with the card, which keeps room for its shadow.
    marginHorizontal: 4,
    marginVertical: 8,
    padding: 8,
    borderRadius: 4,
    // A darker ground than the page's gives white letters more contrast.
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
  text: { flex: 1 },
});
