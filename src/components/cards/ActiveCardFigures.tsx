import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { CurrencySymbol } from '@/constants/currencies';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { CreditCardDetail } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import { UpgradeAvailableBadge } from './UpgradeAvailableBadge';

type Props = {
  /** Whether the customer can upgrade the card. */
  upgradeAvailable?: unknown;
  color: string;
  status?: EnumCreditCardStatus | undefined;
  mask: string | undefined;
  consumption: CreditCardDetail['consumption'];
  hidden?: boolean | undefined;
};

/** What the customer has spent with the card since the last statement closed. */
export function ActiveCardFigures({ upgradeAvailable, color, status, mask, consumption, hidden }: Props) {
  const pesos = Formatter.currency(consumption.ars.value);
  const dollars = Formatter.currency(consumption.usd.value, CurrencySymbol.USD);
  const spent = { medium: true, size: FontSizes.fontMin, color, hidden, style: styles.spent };
  return (
    <View>
      <View style={styles.head}>
        {upgradeAvailable ? <UpgradeAvailableBadge color={color} /> : null}
        <TextView
          semiBold
          maxFontSizeMultiplier={1.3}
          color={status === EnumCreditCardStatus.INACTIVE ? Colors.white : color}
          text={mask}
        />
      </View>
      <BodyText
        color={color}
        text={getText('creditCardDetails.comsumptions', { date: Formatter.date(bankToday(), 'DD/MM') })}
      />
      <View style={styles.amounts}>
        <TextView {...spent} text={getText('creditCardDetails.arsDate', { date: pesos })} />
        <TextView {...spent} text={getText('creditCardDetails.usdDate', { date: dollars })} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the logo in the corner. */
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginRight: 84 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  spent: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
});
