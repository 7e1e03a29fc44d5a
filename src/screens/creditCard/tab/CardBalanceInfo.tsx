import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SecondLine, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = {
  isCreditCard?: boolean;
  isInactiveCard?: boolean;
  /** The formatted amount, with its currency symbol. */
  amount: string;
  /** Only shown for a cancelled credit card, which can have debts in both currencies. */
  amountUsd?: string;
  dueDate?: string | undefined;
  finishDate?: string | undefined;
};

/** The amount that a card can spend, or the remaining debt of a cancelled one. */
export function CardBalanceInfo({
  isCreditCard,
  isInactiveCard,
  amount,
  amountUsd,
  dueDate,
  finishDate,
}: Props) {
  const { width } = useWindowDimensions();
  const mask = useAmountMask();
  if (isCreditCard && isInactiveCard)
    return (
      <View style={styles.column}>
        <View style={styles.badge}>
          <TextView
            medium
            size={FontSizes.ten}
            color={Colors.mineShaft}
            text={getText('creditCardPaymentModal.disabledCard')}
          />
        </View>
        <SecondLine text={getText('creditCardPaymentModal.consumptionPayable')} />
        <SecondLine medium color={Colors.mineShaft} text={`${getText('currencyNames.ARS')} ${amount}`} />
        <SecondLine medium color={Colors.mineShaft} text={`${getText('currencyNames.USD')} ${amountUsd}`} />
      </View>
    );
  const label = isCreditCard ? 'limitAvailable' : 'availableOnAccount';
  return (
    <View style={styles.column}>
      <SecondLine text={getText(`creditCardPaymentModal.${label}`)} />
      <TextView
        bold
        lines={1}
        size={Math.min(FontSizes.twenty, 3.6 + width * 0.042)}
        maxFontSizeMultiplier={1.3}
        color={Colors.mineShaft}
        text={mask(amount)}
      />
      {isCreditCard && dueDate && finishDate ? (
        <SecondLine
          color={Colors.mineShaft}
          text={getText('creditCardRequest.cardCloseAndExpiration', {
            close: Formatter.date(finishDate, 'DD/MM'),
            expiration: Formatter.date(dueDate, 'DD/MM'),
          })}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  /** At least as wide as the amount, so that it is never cut off. */
  column: { flexGrow: 1, maxWidth: '100%' },
  badge: {
    alignSelf: 'flex-start',
    marginBottom: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.borderGrey,
  },
});
