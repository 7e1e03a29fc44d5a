import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import type { CreditCardDetail } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = { mask: string | undefined; totalsToPay: CreditCardDetail['totalsToPay'] };

const small = { size: FontSizes.fontMin, color: Colors.white };

/** What is still owed on a card that was cancelled. */
export function InactiveCardFigures({ mask, totalsToPay: { ars, usd } }: Props) {
  const pesos = Formatter.currencyWithSpace(ars.value, ars.currency);
  const dollars = Formatter.currencyWithSpace(usd.value, usd.currency);
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.badge}>
          <TextView {...small} text={getText('creditCardPaymentModal.disabledCard')} />
        </View>
        <TextView semiBold maxFontSizeMultiplier={1.3} color={Colors.white} text={mask} />
      </View>
      <BodyText
        color={Colors.white}
        text={getText('creditCardPaymentModal.currentBalance')}
        style={styles.title}
      />
      <View style={styles.amounts}>
        <TextView medium {...small} text={`${getText('currencyNames.ARS')} ${pesos}`} />
        <TextView medium {...small} text={`${getText('currencyNames.USD')} ${dollars}`} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the logo in the corner. */
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginRight: 84 },
  badge: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.white,
    backgroundColor: Colors.grayBlackDisabled,
  },
  title: { marginTop: 8 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
