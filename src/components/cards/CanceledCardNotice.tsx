import { StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { color: string; text?: string | undefined };

/** A notice that a card was cancelled, or that the bank no longer offers it. */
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
    // Aligns the notice with the card, which has a margin for its shadow.
    marginHorizontal: 4,
    marginVertical: 8,
    padding: 8,
    borderRadius: 4,
    // A background darker than the page's gives white text more contrast.
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
  text: { flex: 1 },
});
